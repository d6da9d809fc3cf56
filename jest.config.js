process.loadEnvFile();

const moduleNameMapper = {
  '^#/(.*)$': '<rootDir>/src/$1',
  '^#test/(.*)$': '<rootDir>/test/$1',
  '^@react-native-async-storage/async-storage$':
    '@react-native-async-storage/async-storage/jest/async-storage-mock',
  '^lucide-react-native/icons/(.*)$':
    '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  '^expo-secure-store$': '<rootDir>/test/secureStore.ts',
};

/** These ship as modules that only the app's own build understands. */
const UNBUILT =
  '(jest-)?react-native|@react-native|expo|@expo|@react-navigation|react-navigation|mobx|lucide-react-native|standard-navigation|yoga-layout|@?hono|stringify-entities|character-entities';
const transformIgnorePatterns = [
  `/node_modules/(?!(${UNBUILT}))`,
  '/node_modules/react-native-reanimated/plugin/',
  '/node_modules/@react-native/babel-preset/',
];

/** Jest's own clean-up after a file breaks MobX for whatever still runs then: writes never return. */
const testEnvironmentOptions = { globalsCleanup: 'off' };

const phone = (system) => ({
  moduleNameMapper,
  testEnvironmentOptions,
  setupFilesAfterEnv: ['<rootDir>/test/stopTimers.ts', '<rootDir>/test/setup.ts'],
  preset: `jest-expo/${system}`,
  displayName: system,
  testMatch: ['<rootDir>/src/**/*.test.tsx'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  transformIgnorePatterns,
});

module.exports = {
  // A busy machine is slow, not wrong.
  testTimeout: 30_000,
  // A worker that has loaded the whole app takes seconds to free its heap, and Jest's half second would
  // call that a leak. What really stays open is still reported.
  workerGracefulExitTimeout: 20_000,
  projects: [
    // Logic alone: plain Node, with the browser's versions of what the phones do natively.
    {
      moduleNameMapper,
      preset: 'jest-expo/web',
      displayName: 'logic',
      testEnvironment: 'node',
      testEnvironmentOptions,
      setupFilesAfterEnv: ['<rootDir>/test/stopTimers.ts'],
      testMatch: ['<rootDir>/{src,service}/**/*.test.ts'],
      transformIgnorePatterns,
    },
    phone('android'),
    phone('ios'),
  ],
};

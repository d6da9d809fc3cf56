import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** The Android permissions that the app's own code asks the student for. */
function askedPermissions(): string[] {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const code = files
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => readFileSync(`src/${file}`, 'utf8'));
  return Array.from(code.join('\n').matchAll(/\bPERMISSIONS\.([A-Z_]+)/g), ([, name = '']) => name);
}

/** Those that the libraries add to the app's manifest when it is built. */
function libraryPermissions(): string[] {
  const folders = readdirSync('node_modules').flatMap((name) =>
    name.startsWith('@')
      ? readdirSync(`node_modules/${name}`).map((one) => `${name}/${one}`)
      : name,
  );
  const manifests = folders
    .map((folder) => `node_modules/${folder}/android/src/main/AndroidManifest.xml`)
    .filter(existsSync)
    .map((file) => readFileSync(file, 'utf8'));
  return Array.from(
    manifests.join('\n').matchAll(/<uses-permission\s+android:name="android\.permission\.(\w+)"/g),
    ([, name = '']) => name,
  );
}

test('the native projects declare what the app asks the phone for', () => {
  const cli = require.resolve('expo/bin/cli');
  const json = execFileSync(process.execPath, [cli, 'config', '--type', 'introspect', '--json'], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const { icon, _internal } = JSON.parse(String(json));
  const { android, ios } = _internal.modResults;
  const { manifest } = android.manifest;
  const { infoPlist } = ios;

  expect(icon).toBeDefined();
  const [blocked, declared] = ['remove', undefined].map((node) =>
    manifest['uses-permission'].flatMap(({ $ }: { $: Record<string, string> }) =>
      $['tools:node'] === node ? $['android:name']?.replace('android.permission.', '') : [],
    ),
  );
  // Android refuses what isn't declared without asking anybody.
  expect(askedPermissions()).toContain('POST_NOTIFICATIONS');
  expect(declared).toEqual(expect.arrayContaining(askedPermissions()));
  // What the app has a use for. The store refuses apps that could read what they don't need.
  const built = new Set(
    [...declared, ...libraryPermissions()].filter((one) => !blocked.includes(one)),
  );
  expect([...built].sort()).toEqual([
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'CAMERA',
    'DETECT_SCREEN_CAPTURE',
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'RECORD_AUDIO',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  expect(JSON.stringify(manifest.application)).toContain('"android:scheme":"pathar"');
  // A phone in dark mode would write white on the app's white fields.
  expect(android.strings.resources.string).toContainEqual({
    $: expect.objectContaining({ name: 'expo_system_ui_user_interface_style' }),
    _: 'light',
  });
  // Otherwise tablets lay the app on its side.
  expect(manifest.application[0].property).toContainEqual({
    $: {
      'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
      'android:value': 'true',
    },
  });
  // A phone in Uyghur or Arabic would mirror half of the app.
  expect(manifest.application[0].$['android:supportsRtl']).toBe('false');
  for (const scheme of ['tel', 'market', 'weixin']) {
    expect(JSON.stringify(manifest.queries)).toContain(`"android:scheme":"${scheme}"`);
  }
  expect(JSON.stringify(infoPlist.CFBundleURLTypes)).toContain('"pathar"');
  // Without them an iPhone says that it can't dial, write mail or add a consultant.
  expect(infoPlist.LSApplicationQueriesSchemes).toEqual(['tel', 'mailto', 'weixin']);
  // The system's own menus and pickers speak the app's language, not the phone's.
  expect(infoPlist.CFBundleDevelopmentRegion).toBe('zh_CN');
});

// Starts the local service and the app for development, and prints where it is.
import { spawn } from 'node:child_process';
import { TEST_ACCOUNTS } from '../service/students/testAccounts.ts';
import { startDevProxy } from './devProxy.mts';

const PORT = 8081;
const BUNDLER_PORT = 8082;
const ADDRESS = `http://localhost:${PORT}`;

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const children = [
  spawn('node', ['--watch', '--watch-preserve-output', 'service/main.ts'], { stdio: 'inherit' }),
  spawn('expo', ['start', '--port', String(BUNDLER_PORT)], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env,
  }),
];

startDevProxy(PORT, BUNDLER_PORT);

const stop = () => process.exit();
process.on('SIGINT', stop).on('SIGTERM', stop);
process.on('exit', () => {
  for (const child of children) child.kill();
});
for (const child of children) child.on('exit', () => process.exit());

const answers = () =>
  fetch(ADDRESS).then(
    ({ ok }) => ok,
    () => false,
  );
while (!(await answers())) await new Promise((resolve) => setTimeout(resolve, 300));

const accounts = TEST_ACCOUNTS.map(
  ({ what, password, info }) => `  ${info.mobile} with the password ${password} is ${what}.`,
);
console.log(`\n  ${ADDRESS}\n\n  Any phone number logs in with the SMS code 123456.`);
console.log(`${accounts.join('\n')}\n`);

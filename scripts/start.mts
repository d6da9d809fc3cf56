// Starts the local service and the app for development, and prints where it is.
import { spawn } from 'node:child_process';
import { TEST_ACCOUNTS } from '../service/testAccounts.ts';

const ADDRESS = 'http://localhost:8081';

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
const children = [
  spawn('node', ['--watch', '--watch-preserve-output', 'service/main.ts'], { stdio: 'inherit' }),
  spawn('expo', ['start', '--port', '8081'], { stdio: ['ignore', 'ignore', 'inherit'], env }),
];

const stop = () => {
  for (const child of children) child.kill();
};
process.on('SIGINT', stop).on('SIGTERM', stop);
for (const child of children) child.on('exit', stop);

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

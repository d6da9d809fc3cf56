// Starts the local service and the app for development, and prints where it is.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { PORTS } from '../service/ports.ts';
import { TEST_ACCOUNTS } from '../service/students/testAccounts.ts';
import { startDevProxy } from './devProxy.mts';
import { needPorts } from './needPorts.mts';
import { startBundler } from './startBundler.mts';

const PORT = 8081;
const BUNDLER_PORT = 8082;
const ADDRESS = `http://localhost:${PORT}`;

const { app: _, ...servicePorts } = PORTS;
await needPorts([PORT, BUNDLER_PORT, ...Object.values(servicePorts)]);

const children = [
  spawn(process.execPath, ['--watch', '--watch-preserve-output', 'service/main.ts'], {
    stdio: 'inherit',
  }),
  startBundler(BUNDLER_PORT),
];
startDevProxy(PORT, BUNDLER_PORT);

const stop = () => {
  for (const child of children) child.kill();
};
process.on('exit', stop);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
/** Some systems' shell stands between npm and this, and ends without handing the signal on. */
const parent = process.ppid;
setInterval(() => process.ppid === parent || stop(), 500);

/** Neither is of use alone. The next start needs the ports of both. */
const ends = children.map((child) => once(child, 'exit'));
Promise.race(ends).then(async ([code]) => {
  stop();
  await Promise.all(ends);
  process.exit(code);
});

const answers = (address: string) =>
  fetch(address).then(
    ({ ok }) => ok,
    () => false,
  );
for (const address of [`http://localhost:${PORTS.api}/generate_204`, ADDRESS]) {
  while (!(await answers(address))) await sleep(300);
}

const accounts = TEST_ACCOUNTS.map(
  ({ what, password, info }) => `  ${info.mobile} with the password ${password} is ${what}.`,
);
console.log(
  `\n  ${ADDRESS}\n\n  The local service takes any phone number with the SMS code 123456.`,
);
console.log(`${accounts.join('\n')}\n`);

import { type ChildProcess, spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import type { Readable } from 'node:stream';

const FAILED = 'metro:bundling:failed';

/**
 * Starts Expo without its own output, which has a second address and a line for each message of the browser.
 * What it can't build is told here, from the log that it writes for programs.
 */
export function startBundler(port: number): ChildProcess {
  const bundler = spawn(
    process.execPath,
    ['node_modules/expo/bin/cli', 'start', '--port', String(port)],
    {
      stdio: ['ignore', 'ignore', 'inherit', 'pipe'],
      env: {
        ...process.env,
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        // Else it fetches a debugger for phones, and goes on with that after its end.
        EXPO_UNSTABLE_HEADLESS: '1',
        LOG_EVENTS: '3',
      },
    },
  );
  createInterface({ input: bundler.stdio[3] as Readable }).on('line', (line) => {
    if (!line.includes(FAILED)) return;
    const { error, importStack } = JSON.parse(line);
    console.error(`\n${[error.message, importStack].filter(Boolean).join('\n')}`);
  });
  return bundler;
}

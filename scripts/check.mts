// Runs every check in order and stops at the first that fails.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { PORTS } from '../service/ports.ts';
import { needPorts } from './needPorts.mts';

const RESULTS = 'test-results';

type Step = {
  script: string;
  args?: string[];
  env?: Record<string, string>;
  count?: () => { passed: number; failed: number };
};

const read = (file: string) => JSON.parse(readFileSync(`${RESULTS}/${file}`, 'utf8'));

const steps: Step[] = [
  { script: 'lint' },
  { script: 'types' },
  { script: 'unused' },
  {
    script: 'unit',
    args: ['--json', `--outputFile=${RESULTS}/unit.json`],
    count: () => {
      const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = read('unit.json');
      return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
    },
  },
  { script: 'bundle:android' },
  { script: 'bundle:ios' },
  // The browser tests also visit the kit's sample pages.
  { script: 'bundle:web', env: { EXPO_PUBLIC_SAMPLES: '1' } },
  {
    script: 'browser',
    count: () => {
      const { expected, unexpected, flaky } = read('browser.json').stats;
      return { passed: expected + flaky, failed: unexpected };
    },
  },
];

// Else the browser tests would say so at the end, or test another folder's app.
await needPorts(Object.values(PORTS));

const total = { passed: 0, failed: 0 };
const shared = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
rmSync(RESULTS, { recursive: true, force: true });
mkdirSync(RESULTS);

for (const { script, args = [], env, count } of steps) {
  const started = Date.now();
  console.log(`\n— ${script}`);
  const { status } = spawnSync(`npm run --silent ${script} -- ${args.join(' ')}`, {
    shell: true,
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...shared, ...env },
  });
  console.log(`  ${Math.round((Date.now() - started) / 1000)} s`);
  if (count) {
    const { passed, failed } = count();
    total.passed += passed;
    total.failed += failed;
  }
  if (status !== 0) {
    console.error(`${script} failed`);
    process.exitCode = 1;
    break;
  }
}

console.log(`${total.passed} passed, ${total.failed} failed`);

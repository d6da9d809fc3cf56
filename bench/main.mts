// Holds the app against a bare one on the same libraries. A missed target is marked and is no failure.
import { spawn } from 'node:child_process';
import { setTimeout as sleep } from 'node:timers/promises';
import { type BrowserContext, chromium } from '@playwright/test';
import playwright from '../playwright.config.ts';
import { PORTS } from '../service/hosts.ts';
import { measureFullCache } from './measureFullCache.mts';
import { measureHeap } from './measureHeap.mts';
import { measureChain, measureList } from './measureList.mts';
import { measureProgramme, measureProgrammeList } from './measureProgrammes.mts';
import { returningStudent } from './returningStudent.mts';
import { serveBuild } from './serveBuild.mts';
import { servePhotos } from './servePhotos.mts';

/** `npm run bench -- 1` gives a first impression sooner. */
const RUNS = Number(process.argv[2] ?? 5);

const isServiceUp = () =>
  fetch(`http://localhost:${PORTS.api}/generate_204`).then(
    () => true,
    () => false,
  );

const appAddress = await serveBuild('.', 'dist/bench/app');
const bareAddress = await serveBuild('bench/bare', 'dist/bench/bare');
const service = (await isServiceUp()) ? null : spawn(process.execPath, ['service/main.ts']);
process.on('exit', () => service?.kill());
while (!(await isServiceUp())) await sleep(100);

const browser = await chromium.launch(playwright.use?.launchOptions);
async function newStudent(address: string) {
  const context = await returningStudent(browser, address);
  await servePhotos(context);
  return context;
}
const inApp = await newStudent(appAddress);
const inBare = await newStudent(bareAddress);
const measureStart = async (context: BrowserContext, address: string) => ({
  ...(await measureList(context, address)),
  chain: await measureChain(context, address),
});
const measure = async () => ({
  app: await measureStart(inApp, appAddress),
  bare: await measureStart(inBare, bareAddress),
  programmeList: await measureProgrammeList(inApp, appAddress),
  programme: await measureProgramme(inApp, appAddress),
  heap: await measureHeap(inApp, appAddress),
  // What it leaves on the device would slow the others down.
  longestTask: await measureFullCache(await newStudent(appAddress), appAddress),
});

console.log('Filling the caches …');
await measure();
const runs: Awaited<ReturnType<typeof measure>>[] = [];
while (runs.length < RUNS) {
  console.log(`Run ${runs.length + 1} of ${RUNS} …`);
  runs.push(await measure());
}
await browser.close();

type Run = (typeof runs)[number];
function median(figure: (run: Run) => number) {
  const values = runs.map(figure).toSorted((one, other) => one - other);
  return values[Math.floor(values.length / 2)] ?? Number.NaN;
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const seconds = (ms: number) => `${(ms / 1e3).toFixed(2)} s`;
const percent = (share: number) => `${(share * 100).toFixed(1)} %`;
const times = (ratio: number) => `${ratio.toFixed(2)} times`;

const row = (result: number, target: number, show: (value: number) => string) => ({
  result: show(result),
  target: show(target),
  '': result > target ? 'MISSED' : '',
});
const compared = (
  figure: 'script' | 'firstCard' | 'chain',
  target: number,
  show: (value: number) => string,
) => {
  const [app, bare] = [median((run) => run.app[figure]), median((run) => run.bare[figure])];
  return { app: show(app), 'bare app': show(bare), ...row(app / bare, target, times) };
};
const share = (figure: (run: Run) => number, target: number) => ({
  app: percent(median(figure)),
  ...row(median(figure), target, percent),
});

console.table({
  'script until the first card': compared('script', 1.5, megabytes),
  'first card': compared('firstCard', 1.85, seconds),
  'first card at 300 ms of latency': compared('chain', 1.4, seconds),
  'slow frames, home': {
    ...share(({ app }) => app.slowFrames, 0.05),
    'bare app': percent(median(({ bare }) => bare.slowFrames)),
  },
  'slow frames, programme list': share((run) => run.programmeList, 0.05),
  'slow frames, programme page': share((run) => run.programme, 0.05),
  'heap after 30 detail pages': share((run) => run.heap, 0.2),
  'longest task after 100 programmes': {
    app: seconds(median((run) => run.longestTask)),
    ...row(
      median((run) => run.longestTask),
      500,
      seconds,
    ),
  },
});
process.exit();

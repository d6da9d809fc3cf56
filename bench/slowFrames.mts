import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { untilQuiet } from './untilQuiet.mts';

const SLOW_FRAME = 33;
const WHEEL = { points: 82, pause: 40 };
const POINTER = { x: 180, y: 600 };
const TEN_SCREENS = 8200;

/** The share of slow frames in a scroll of ten screens. */
export async function slowFramesInTenScreens(page: Page) {
  const gaps = await scroll(page, TEN_SCREENS);
  // A list that stands still has no slow frames either.
  const { above } = await position(page);
  if (above < TEN_SCREENS / 2) throw new Error(`The list has only moved by ${above}`);
  return slowShare(gaps);
}

/** The same down to the page's end. While it rests there for more rows, no frames are counted. */
export async function slowFramesToEnd(page: Page) {
  const gaps: number[] = [];
  let { above, below } = await position(page);
  while (below >= WHEEL.points) {
    gaps.push(...(await scroll(page, below)));
    await untilQuiet(page);
    const before = above;
    ({ above, below } = await position(page));
    if (above <= before) throw new Error(`The page has stuck at ${above}`);
  }
  if (gaps.length === 0) throw new Error('The page has nothing to scroll');
  return slowShare(gaps);
}

const slowShare = (gaps: number[]) => gaps.filter((gap) => gap > SLOW_FRAME).length / gaps.length;

/** Answers the milliseconds from each frame to the next. */
async function scroll(page: Page, way: number) {
  const frames = await page.evaluateHandle(() => {
    const noted = { times: [] as number[], next: 0 };
    const note = (time: number) => {
      noted.times.push(time);
      noted.next = requestAnimationFrame(note);
    };
    noted.next = requestAnimationFrame(note);
    return noted;
  });
  await page.mouse.move(POINTER.x, POINTER.y);
  for (let turned = 0; turned < way; turned += WHEEL.points) {
    await Promise.all([page.mouse.wheel(0, WHEEL.points), sleep(WHEEL.pause)]);
  }
  const times = await frames.evaluate(({ times, next }) => {
    cancelAnimationFrame(next);
    return times;
  });
  return times.slice(1).map((time, index) => time - (times[index] ?? 0));
}

/** How much of the scroller under the pointer lies above the screen, and how much below. */
const position = (page: Page) =>
  page.evaluate(({ x, y }) => {
    const scroller = document
      .elementsFromPoint(x, y)
      .find((one) => getComputedStyle(one).overflowY === 'auto');
    if (!scroller) throw new Error('Nothing scrolls under the pointer');
    const { scrollTop, scrollHeight, clientHeight } = scroller;
    return { above: scrollTop, below: scrollHeight - clientHeight - scrollTop };
  }, POINTER);

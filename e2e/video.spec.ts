import { ARTICLES } from '../service/data/articles.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

/** Those with an even id lead with their video. */
const UPRIGHT = ARTICLES.find(({ id, video }) => video?.isPortrait && id % 2 === 0);

test.use(signedIn(CLIENT));

test('a clip plays, makes way for the page, changes speed, fills the window and comes back', async ({
  page,
}) => {
  await page.goto(`/article?id=${UPRIGHT?.id}&platform=ios`);
  const video = page.locator('video').first();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).first().tap();

  // Browsers play nothing before the first tap.
  await press('播放');
  await expect
    .poll(() => video.evaluate(({ currentTime }: HTMLVideoElement) => currentTime))
    .toBeGreaterThan(0);
  await page.mouse.move(180, 700);
  await page.mouse.wheel(0, 300);
  await expect.poll(async () => (await video.boundingBox())?.height).toBe(250);

  await page.getByLabel('显示或隐藏播放控件').tap();
  await press('暂停');
  await press('播放速度');
  await press('0.5X');
  await press('全屏');
  await expect.poll(() => video.boundingBox()).toEqual({ x: 0, y: 0, width: 375, height: 812 });

  const slider = await page.getByRole('slider', { name: '播放进度' }).boundingBox();
  if (!slider) throw new Error('The slider has no box.');
  const middle = slider.y + slider.height / 2;
  await page.mouse.move(slider.x + 5, middle);
  await page.mouse.down();
  await page.mouse.move(slider.x + slider.width / 2, middle, { steps: 5 });
  await page.mouse.up();

  await page.keyboard.press('Escape');
  await expect(page.getByText('0.5x')).toBeVisible();
  await expect.poll(() => video.boundingBox()).toMatchObject({ y: 44, width: 375 });
  const state = await video.evaluate(({ paused, playbackRate, currentTime }: HTMLVideoElement) => [
    paused,
    playbackRate,
    currentTime,
  ]);
  expect(state).toEqual([true, 0.5, expect.closeTo(3.5, 1)]);
});

test('a video in an article’s text falls silent under the next screen', async ({ page }) => {
  await page.goto('/article?id=1');
  const body = page.locator('iframe[srcdoc]').contentFrame();
  const video = body.locator('video');
  await video.evaluate((element: HTMLVideoElement) => {
    Object.assign(element, { muted: true, loop: true });
    return element.play();
  });
  await body.getByText('帝国理工学院').tap();
  await expect(page).toHaveURL(/univ\?id=1/);
  await expect.poll(() => video.evaluate(({ paused }: HTMLVideoElement) => paused)).toBe(true);
});

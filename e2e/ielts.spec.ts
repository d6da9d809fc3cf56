/*
 * Two Playwright tests take a student through speaking practice and a mock exam, with real waits
 * in the first and a faked clock in the second. The `service` fixture delays or fails chosen calls
 * and lists the requests that came in, so the tests can check how the app copes with late and
 * failing answers. Playback is judged by `shareOf`, which reads the position of a slider's knob
 * from the layout. Steps build on one another: the recording published in practice is the one
 * whose scores are read at the end.
 */
import type { Locator } from '@playwright/test';
import { drag } from './finger.ts';
import { press, seeToast, topButton } from './locators.ts';
import { EACH_A_NEW_STUDENT } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

test.use({
  actionTimeout: 30_000,
  permissions: ['microphone'],
  // Builds on the launch options already configured, so browser arguments set elsewhere are kept.
  launchOptions: async ({ launchOptions }, use) =>
    use({
      ...launchOptions,
      args: [
        ...(launchOptions.args ?? []),
        '--use-fake-device-for-media-stream',
        // Chromium's headless shell has no prompt, and without this one gives no microphone at all.
        '--use-fake-ui-for-media-stream',
      ],
    }),
});

/** How far the knob of a bar has come, from 0 to 1. */
async function shareOf(slider: Locator) {
  // The knob is taken to be the last direct child `div` of the slider. A box is null while its
  // element isn't visible, which counts as 0, so a poll simply tries again.
  const [track, knob] = [
    await slider.boundingBox(),
    await slider.locator('> div').last().boundingBox(),
  ];
  // Measured at the knob's left edge: a track at x 20 that is 300 wide, with the knob at x 170,
  // gives 0.5.
  return track && knob ? (knob.x - track.x) / track.width : 0;
}

test.describe('practice', () => {
  test.use(EACH_A_NEW_STUDENT);

  test('a student records an answer, publishes it and reads its scores', async ({
    page,
    service,
  }) => {
    test.slow();
    await page.goto('/');
    await bottomTab(page, '发现').tap();
    await page.getByRole('button', { name: '雅思口语', exact: true }).tap();
    await press(page, /各个击破/);
    await press(page, '关闭');

    // The slow answer to the first choice comes last.
    await service.change('ielts/index/talkList', { delay: 1000, times: 1 });
    // The delay is used up by this choice, so the answer to the next one overtakes it. The
    // question pressed below has to come from the second choice.
    await press(page, '人物');
    await press(page, '事物');
    // Two of the three come from the choices and one from before them. Going on earlier would miss
    // a late answer that replaces the list.
    await expect
      .poll(
        async () =>
          (await service.requests('ielts/index/talkList')).filter(({ code }) => code === 0).length,
      )
      .toBe(3);
    await press(page, /Art & music\?/);
    await expect(page.getByText('Art & music?').last()).toBeVisible();

    await press(page, '播放题目');
    await press(page, '参考范文');
    // A locator is looked up anew at each use, so the same constant later stands for the recording
    // sheet.
    const sheet = page.getByRole('dialog').last();
    await press(page, '播放');
    await expect.poll(() => shareOf(sheet.getByRole('slider'))).toBeGreaterThan(0.02);
    await press(page, '暂停');
    // A tap lands in the middle of an element, which moves playback to about 0.5.
    await sheet.getByRole('slider').tap();
    await press(page, '播放');
    // It goes on from the middle, and not from the start.
    const shares: number[] = [];
    await expect
      .poll(async () => {
        // The newest reading goes to the front, where the poll looks, and the older ones are kept
        // for the check of the minimum.
        shares.unshift(await shareOf(sheet.getByRole('slider')));
        return shares[0];
      })
      .toBeGreaterThan(0.55);
    // Readings of 0.5, 0.53 and 0.56 pass. A restart with 0.02 on the way would still satisfy the
    // poll, but fails here.
    expect(Math.min(...shares)).toBeGreaterThan(0.4);
    await press(page, '关闭');

    await press(page, '录音');
    // Finishing at once is refused, and the same recording must run on to 00:10 or later for the
    // next line to match.
    await seeToast(page, '录音最少10秒哦', press(page, '完成录音'));
    await expect(sheet.getByText(/^00:1\d$/)).toBeVisible({ timeout: 30_000 });
    await press(page, '完成录音');
    await expect(topButton(page, '发布录音')).toBeVisible();
    await expect(async () => {
      await sheet.getByRole('button', { name: '播放' }).tap();
      await expect(topButton(page, '暂停')).toBeVisible({ timeout: 2000 });
    }).toPass();
    await press(page, '发布录音');
    await expect(page.getByRole('progressbar', { name: '评分中' })).toBeVisible();

    // The newest answer is the first of the list; what plays is the file that came back from the store.
    await page.getByRole('button', { name: '播放', exact: true }).first().tap();
    await expect.poll(() => shareOf(page.getByRole('slider').first())).toBeGreaterThan(0.1);
    await page.getByRole('button', { name: '点赞', exact: true }).first().tap();
    await expect(topButton(page, '取消点赞')).toHaveText('1');

    await expect(async () => {
      await drag(page, [187, 200], [187, 480], 100);
      await expect(topButton(page, /^评分建议/)).toBeVisible({ timeout: 2000 });
    }).toPass();

    await press(page, '返回');
    await expect(topButton(page, /Art & music\?/)).toContainText('已练 1/');

    // The bank counts what is unread when it opens.
    await page.goto('/yasilist');
    await press(page, '评分记录 1');
    await press(page, '关闭');
    await expect(page.getByText('Do you play a musical instrument?')).toBeVisible();
    await press(page, /^评分建议/);
    await expect(page.getByText(/^综合评分：\d\.\d$/)).toBeVisible();
    await press(page, '关闭');
    await press(page, '返回');
    // The name is matched in full, so this button is found only once the count of 1 has gone.
    await expect(topButton(page, '评分记录')).toBeVisible();
  });
});

test.describe('mock exam', () => {
  test.use(EACH_A_NEW_STUDENT);

  test('a student sits an exam and finds it in the records', async ({ page, service }) => {
    test.slow();
    // Has to come before the page loads, so that the app's timers run on the clock that the test
    // moves forward.
    await page.clock.install();
    const complete = 'ielts/index/mockExamComplete';
    const completions = async () => (await service.requests(complete)).length;
    // The first two reports of the finished exam fail, which makes the third the first that can
    // succeed.
    await service.change(complete, { status: 503, times: 2 });
    // The closing prompt.
    await page.route('**/1698128268.mp3', (route) => route.abort());
    await page.goto('/mocktest');
    await press(page, '开始模考');

    const timer = page.getByText(/^\d\d:\d\d$/);
    for (let position = 0; position < 16; position += 1) {
      await expect(page.getByRole('slider', { name: `第${position + 1}题` })).toBeVisible();
      // Counted from 0, so this is question 13, which has a card to prepare from and a longer
      // answer.
      if (position === 12) {
        await expect(page.getByText('You should say:')).toBeVisible();
        await press(page, '准备好了');
      }
      await press(page, '点击回答');
      // The recording must be running before the clock jumps, or the jump wouldn't count towards
      // the answer.
      await expect(timer).not.toHaveText('00:00');
      if (position === 1) {
        await press(page, '返回');
        await press(page, '取消');
        await page.goBack();
        await press(page, '取消');
        // The text is read once and the timer must then move away from it: cancelling both ways
        // out has left the recording running.
        await expect(timer).not.toHaveText(await timer.innerText());
        await page.clock.fastForward(10_000);
        await topButton(page, '长按完成回答').click({ delay: 900 });
      } else {
        // No button ends these answers. The jump uses up their time, and the next round waits for
        // the following question.
        await page.clock.fastForward(position === 12 ? 120_000 : 45_000);
      }
    }

    // The result waits for a student who looks at something else.
    await expect.poll(completions).toBeGreaterThan(0);
    await press(page, '更多');
    await press(page, /^消息/);
    // Two failures and one success, the last of them while the messages are open.
    await expect.poll(completions).toBe(3);
    await page.goBack();
    await page.getByRole('tab', { name: '我的回答' }).tap();
    // The answer is short: a busy machine may report the tap as done when it has ended.
    await Promise.all([topButton(page, '暂停').waitFor(), press(page, '播放')]);
    expect(await service.requests('ielts/index/mockExamReleaseAudio')).toHaveLength(16);
    await press(page, '返回');
    await press(page, /^模考记录/);
    await expect(topButton(page, /口语模考 ·/)).toBeVisible();
  });
});

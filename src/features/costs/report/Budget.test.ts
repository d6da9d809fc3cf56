/*
 * Drives Budget against spied API calls on a fake clock and compares what a user would see with
 * what the server was asked. The mocks echo their input: a created report's id is the answer
 * itself, its total is that id, and its one school is named after the answer sent for comparison.
 * One string therefore tells which request each shown part came from. `open` prepares an opened
 * budget, `shown` reads it, and `all` writes what it should read; the last test covers shareBudget
 * alone.
 */
import { api } from '#/api/catalogue';
import { UMShareModule } from '#/core/native/modules';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { parseAnswerString } from '../costAnswer';
import { Budget } from './Budget';
import { shareBudget } from './shareBudget';

const LONDON = { id: 701, name: '伦敦' };
const BRITAIN = { id: 7, name: '英国', children: [LONDON] };
const SINGAPORE = { id: 10, name: '新加坡' };
/**
 * Country 7, city 701 and one year, which the labels show as 英国·伦敦 1年.
 */
const FIRST = '1:7,2:701,4:1';
const ok = (data: unknown) => ({ code: 0, message: '', data });
const REFUSED = { code: 1, message: '', data: null };
/**
 * One second outlasts the 500 ms of `late`, and the async form lets promises run between timers.
 */
const settle = () => jest.advanceTimersByTimeAsync(1000);

/** The server names each report, its total and its one school after the answer. */
async function open(id = FIRST) {
  jest.useFakeTimers();
  const server = {
    create: jest
      .spyOn(api, 'createReport')
      .mockImplementation(async (fields) => ok({ report_id: fields?.answer })),
    detail: jest.spyOn(api, 'reportDetail').mockImplementation(async (fields) =>
      ok({
        total_fee: fields?.report_id,
        edu_year: parseAnswerString(String(fields?.report_id))[4],
      }),
    ),
    colleges: jest
      .spyOn(api, 'recommendColleges')
      .mockImplementation(async (fields) => ok([{ univ_name: fields?.answer }])),
    areas: jest.spyOn(api, 'getExpenseCityList').mockResolvedValue(ok([BRITAIN, SINGAPORE])),
    toast: jest.spyOn(toast, 'info'),
  };
  // Spying again on a spied method gives back the same spy, so calls from an earlier test have to
  // be dropped. The implementations set above survive this.
  for (const spy of Object.values(server)) spy.mockClear();
  const budget = new Budget(id, parseAnswerString(FIRST));
  void budget.open();
  await settle();
  return { budget, server };
}

const shown = ({ regionLabel, durationLabel, report, colleges, shareLink }: Budget) => [
  `${regionLabel} ${durationLabel}`,
  report.total_fee,
  colleges[0]?.univ_name,
  shareLink.split('/cost-calculator')[1],
];
/**
 * Report, comparison and link must agree on one answer. The labels are given apart because they
 * run ahead of it.
 */
const all = (labels: string, answer: string) => [
  labels,
  answer,
  answer,
  `?id=${answer}&answer=${answer}`,
];
const late = (data: unknown) => async () => {
  await clock.sleep(500);
  return ok(data);
};

// SINGAPORE is picked without a city, so the new answer holds 2:0 instead of keeping London's 701.
test('the labels show a pick at once, and the rest follows with its report', async () => {
  const { budget } = await open();
  void budget.pickPlace(SINGAPORE);
  expect(shown(budget)).toEqual(all('新加坡 1年', FIRST));
  await settle();
  expect(shown(budget)).toEqual(all('新加坡 1年', '1:10,2:0,4:1'));
});

// A refusal and a success without usable data end alike: the pick is dropped, and the labels
// return to London.
test.each([
  ['create', REFUSED],
  ['create', ok({})],
  ['create', ok({ report_id: { id: 1 } })],
  ['create', ok('')],
  ['detail', REFUSED],
  ['detail', ok(null)],
] as const)('when %s answers %j, all goes back to the report on show', async (request, answer) => {
  const { budget, server } = await open();
  server[request].mockResolvedValueOnce(answer);
  await budget.pickPlace(SINGAPORE);
  await settle();
  expect(shown(budget)).toEqual(all('英国·伦敦 1年', FIRST));
  expect(server.toast.mock.calls).toEqual([['生成报告失败，请重试']]);
});

test.each([[{ id: 8 }], [8], ['8']])('the id is also found in %j', async (data) => {
  const { budget, server } = await open();
  server.create.mockResolvedValueOnce(ok(data));
  await budget.pickYears(2);
  expect(budget.shareLink).toContain('?id=8&');
});

// The second pick comes after 100 ms, while the slow answer needs 500. The 'old' data must then be
// ignored without a toast, yet Singapore stays in the second request.
test.each([
  ['create', { report_id: 'old' }],
  ['detail', { total_fee: 'old' }],
  ['colleges', [{ univ_name: 'old' }]],
] as const)(
  'a pick whose %s is slow is overtaken, and counts in the next',
  async (request, data) => {
    const { budget, server } = await open();
    server[request].mockImplementationOnce(late(data));
    void budget.pickPlace(SINGAPORE);
    await jest.advanceTimersByTimeAsync(100);
    void budget.pickYears(3);
    await settle();
    expect(shown(budget)).toEqual(all('新加坡 3年', '1:10,2:0,4:3'));
    expect(server.toast).not.toHaveBeenCalled();
  },
);

// An empty answer has no country, so the comparison waits for the report and is asked with
// 1:7,4:2. Of the two picks that follow, the second is sent before the first is answered and
// carries both changes.
test('a link without an answer takes country and years from its report', async () => {
  const { server } = await open();
  server.detail.mockResolvedValueOnce(ok({ country_id: 7, edu_year: 2 }));
  const budget = new Budget('5', {});
  await budget.open();
  expect(budget.regionLabel).toBe('英国');
  expect(server.colleges).toHaveBeenLastCalledWith({ answer: '1:7,4:2' });
  void budget.pickPlace(SINGAPORE);
  void budget.pickYears(3);
  expect(server.create.mock.calls).toEqual([
    [{ answer: '1:10,2:0,4:2' }],
    [{ answer: '1:10,2:0,4:3' }],
  ]);
});

test('without an id nothing is asked', async () => {
  const { budget, server } = await open('');
  expect(budget.status).toBe('error');
  expect([server.detail, server.colleges, server.areas].flatMap(({ mock }) => mock.calls)).toEqual(
    [],
  );
});

// The sixth argument of `share` is the callback; the mock calls it at once with the code under
// test.
test.each([
  [200, 'text', '分享成功！'],
  [500, 'error', '分享失败！'],
] as const)('a share goes to a WeChat chat, and code %d is told', async (code, kind, text) => {
  const told = jest.spyOn(toast, kind);
  const share = jest
    .spyOn(UMShareModule, 'share')
    .mockImplementation((...call) => call[5](code, ''));
  await shareBudget('link');
  expect(share.mock.lastCall?.slice(0, 5)).toEqual([
    '你的梦校要花多少？来算算 →',
    expect.stringMatching(/^https:.*\/orv-app\/share-logo\.png$/),
    'link',
    '我刚算了一下我的留学所需费用',
    2,
  ]);
  expect(told).toHaveBeenLastCalledWith(text);
});

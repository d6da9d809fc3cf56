import { startSession } from '#/core/state/inThisSession';
import { scriptedServer } from '../scriptedServer';
import { MultiSocketManager } from './MultiSocketManager';
import { ReasonSheet } from './ReasonSheet';
import { reasonLines } from './reasonLines';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

let sockets: FakeSocket[];

class FakeSocket {
  readyState = 1;
  send = jest.fn();
  close = jest.fn();
  onopen = () => {};
  onclose = (_event: { code?: number; reason?: string }) => {};
  onerror = () => {};
  onmessage = (_event: { data: string }) => {};
  constructor() {
    sockets.push(this);
  }
  write(data: string) {
    this.onmessage({ data });
    jest.advanceTimersByTime(10);
  }
}

const [A, B] = [
  { major_id: 1, message_id: 50, qs: 4 },
  { major_id: 2, message_id: 50 },
];

let server: ReturnType<typeof scriptedServer>;
let sheet: ReasonSheet;

beforeEach(() => {
  jest.useFakeTimers();
  startSession();
  sockets = [];
  Object.assign(globalThis, { WebSocket: FakeSocket });
  server = scriptedServer();
  sheet = new ReasonSheet(7);
});

async function loaded(recommend_reason = '') {
  await server.answer('getmajorapplyrecruit', []);
  await server.answer('getchoicemajordetail', { recommend_reason });
}

async function streaming(card: typeof B) {
  void sheet.open(card);
  await loaded();
  await server.refuse('sendWebsocket');
  return sockets.at(-1) as FakeSocket;
}

const text = () => sheet.shown?.reason.text;

test('A, B, A: each stream keeps its own text and hands it back whole', async () => {
  const first = await streaming(A);
  first.write('甲');
  await server.answer('getmajorcaselist', [{ id_news: 3 }]);
  const second = await streaming(B);
  await server.refuse('getmajorcaselist');
  second.write('乙');
  first.write('的理由');
  expect([text(), sheet.shown?.card, sheet.shown?.cases.items]).toEqual(['乙', B, []]);

  void sheet.open(A);
  await loaded();
  expect([text(), server.sent('sendWebsocket').length]).toEqual(['甲的理由', 2]);
  first.onclose({ code: 1000 });
  expect(server.sent('syncMajorRecommendReason')).toEqual([
    { major_id: 1, message_id: 50, recommend_reason: '甲的理由' },
  ]);
});

test.each([
  ['cut midway', '半个', 1006, false],
  ['broken before its end', '半个', 1000, true],
  ['that never begins', '', 1006, true],
  ['that brings nothing', '', 1000, false],
  ['that the server gives up', '学校很好。', 1011, false],
  ['cut within a number', '学校很好。\n录取率为3.', 1006, false],
])(
  'a stream %s says so and is never stored; another try writes anew',
  async (_, half, code, hasError) => {
    const dead = await streaming(A);
    if (half) dead.write(half);
    if (hasError) dead.onerror();
    dead.onclose({ code });
    await jest.advanceTimersByTimeAsync(0);
    expect(sheet.shown?.reason).toMatchObject({ text: half, hasFailed: true });

    void sheet.retry();
    expect(sheet.shown?.reason.hasFailed).toBeFalsy();
    await loaded();
    await server.refuse('sendWebsocket');
    const next = sockets[1] as FakeSocket;
    next.write('理由');
    expect(server.sent('syncMajorRecommendReason')).toEqual([]);
    next.onclose({ code: 1005 });
    expect(server.sent('syncMajorRecommendReason')).toMatchObject([{ recommend_reason: '理由' }]);
  },
);

test.each([
  ['理由', { code: 1006, reason: 'Code 1005 is reserved and may not be used.' }, true],
  ['理由很充分。', { code: 1006 }, true],
  ['**“值得申请！”**\n', { code: 1006 }, false],
  ['A good choice.)', { code: 1001, reason: 'Stream end encountered' }, false],
  ['**学校背景：**很好。\n**就业情况**: 不错。', { code: 1006 }, false],
  ['**学校背景：**很好。', { code: 1000 }, false],
])('%j is whole after %j, with an error: %s', async (whole, close, hasError) => {
  const socket = await streaming(A);
  socket.onopen();
  socket.write(whole);
  if (hasError) socket.onerror();
  socket.onclose(close);
  expect(server.sent('syncMajorRecommendReason')).toMatchObject([{ recommend_reason: whole }]);
  expect(sheet.shown?.reason.hasFailed).toBe(false);
});

test('a text cut behind an early section fails, but one that always ends there is whole', async () => {
  const first = '### **学校背景：**很好。';
  for (const [written, stored] of [
    [first, 0],
    [`${first}\n**申请难度：**不大。`, 0],
    [first, 1],
  ] as const) {
    const socket = await streaming(B);
    socket.write(written);
    socket.onclose({ code: 1006 });
    expect([sheet.shown?.reason.hasFailed, server.sent('syncMajorRecommendReason').length]).toEqual(
      [!stored, stored],
    );
  }
});

test('a stream that falls silent fails and is closed, which stores nothing', async () => {
  const silent = await streaming(A);
  silent.onopen();
  for (const piece of ['半', '个']) {
    jest.advanceTimersByTime(119_000);
    silent.write(piece);
  }
  expect(sheet.shown?.reason).toMatchObject({ text: '半个', hasFailed: false });
  jest.advanceTimersByTime(120_000);
  expect(sheet.shown?.reason.hasFailed).toBe(true);
  expect(silent.close).toHaveBeenCalled();
  silent.write('晚了');
  silent.onclose({ code: 1000 });
  expect([text(), server.sent('syncMajorRecommendReason')]).toEqual(['半个', []]);

  const late = await streaming(A);
  jest.advanceTimersByTime(120_000);
  late.onopen();
  await jest.advanceTimersByTimeAsync(0);
  expect(late.close).toHaveBeenCalled();
});

test('the next student sees and hands back nothing of a running stream', async () => {
  const earlier = await streaming(A);
  earlier.write('别人的');
  startSession();
  await streaming(A);
  earlier.onclose({ code: 1000 });
  expect([text(), server.sent('syncMajorRecommendReason')]).toEqual(['', []]);
});

test('of two openings the newer shows, and none once the screen is covered', async () => {
  void sheet.open(A);
  await server.answer('getmajorapplyrecruit', []);
  void sheet.open(B);
  await server.answer('getmajorapplyrecruit', []);
  await server.answer('getchoicemajordetail', { recommend_reason: '乙' }, -1);
  await server.answer('getchoicemajordetail', { recommend_reason: '甲' });
  expect([text(), server.sent('sendWebsocket')]).toEqual(['乙', []]);

  void sheet.open(A);
  sheet.hide();
  await server.answer('getmajorapplyrecruit', []);
  expect(sheet.isOpen).toBe(false);
});

test('the sheet returns after another screen, but not after its own close', async () => {
  void sheet.open(A);
  await loaded('甲');
  sheet.hide();
  void sheet.reopen();
  await loaded('甲');
  expect(sheet.isOpen).toBe(true);
  sheet.dismiss();
  void sheet.reopen();
  expect(server.sent('getmajorapplyrecruit')).toHaveLength(2);
});

test('the late close of a replaced socket leaves its successor pinging', () => {
  const pool = new MultiSocketManager();
  const onClose = jest.fn();
  for (const _ of [1, 2]) {
    void pool.createConnection('key', () => {}, onClose);
    sockets.at(-1)?.onopen();
  }
  sockets[0]?.onclose({});
  jest.advanceTimersByTime(50_000);
  expect([sockets[0]?.close, onClose].map((call) => call?.mock.calls.length)).toEqual([1, 1]);
  expect(sockets.map(({ send }) => send.mock.calls)).toEqual([
    [],
    [[`{"type":100,"page":1,"in_time":${Date.now()}}`]],
  ]);
  pool.closeAll();
  expect([pool.getConnectionState('key'), pool.sendMessage('key', 1)]).toEqual([null, false]);
});

test('a reason loses its markup and is cut at its labels', () => {
  expect(reasonLines('### 1. **学校背景：**很好\n## 结语 ')).toEqual([
    { before: '1. ', label: '学校背景：', after: '很好' },
    { before: '结语' },
  ]);
});

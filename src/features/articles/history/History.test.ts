/*
 * Tests History with post mocked, so that a request stays open until the test answers it by its
 * place in the order of sending. Answers can thus come late or in reverse. shown writes the lines
 * in a short form: day labels and ids.
 */
import { post } from '#/api/client/post';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { History } from './History';
import { type HistoryRecord, historyKindOf, idOf } from './historyKinds';

// Jest hoists this above the imports, so History gets the mock too.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

let answers: ((answer: object) => void)[];
let history: History;

/** "今天 1" is a case seen today. */
async function answer(call: number, ...rows: string[]) {
  // A label without a second word leaves id_news undefined, which the last test relies on.
  const data = rows.map((row) => row.split(' '));
  const records = data.map(([create_time_label, id_news]) => ({ create_time_label, id_news }));
  answers[call]?.({ code: rows.length ? 0 : 1, data: { data: records, total: 9, last_page: 3 } });
  // The timer fires after the pending promise callbacks, so the list has taken the answer in.
  await new Promise((resolve) => setTimeout(resolve));
}

const shown = () =>
  history.lines.map(({ day, record }) => (record ? idOf(history.kind, record) : day)).join(' ');
const first = () => history.list.items[0] as HistoryRecord;

beforeEach(() => {
  Object.assign(stores, { userStore: { info: { id_guest: 1, token: 't' } } });
  answers = [];
  jest.mocked(post).mockImplementation(() => new Promise((send) => answers.push(send as never)));
  history = new History(historyKindOf(3));
  history.show(history.kind);
});

test('a day goes on over pages, and keeps its header until its last row is deleted', async () => {
  await answer(0, '今天 1', '今天 2', '昨天 3');
  void history.list.more();
  await answer(1, '昨天 4');
  expect(shown()).toBe('今天 1 2 昨天 3 4');

  // Not awaited: the row must be gone before the server has answered.
  void history.remove(first());
  expect(post).toHaveBeenLastCalledWith('history/del', { case_id: '1' });
  expect(shown()).toBe('今天 2 昨天 3 4');
  void history.remove(first());
  expect(shown()).toBe('昨天 3 4');
});

test('only the last tab counts, and a refused one is no empty history', async () => {
  // Call 0 is from beforeEach, so these are calls 1 and 2, answered in reverse below.
  history.show(historyKindOf(2));
  history.show(historyKindOf(3));
  await answer(2, '今天 3');
  await answer(1, '今天 2');
  expect(shown()).toBe('今天 3');

  history.show(historyKindOf(4));
  await answer(3);
  expect([history.list.status, shown()]).toEqual(['error', '']);
});

test('a page on its way does not refill a cleared history', async () => {
  await answer(0, '今天 1');
  void history.list.more();
  void history.clear();
  await answer(1, '今天 2');
  expect([history.list.status, shown()]).toEqual(['success', '']);
});

test('a row without an id is not deleted, since that would clear everything', async () => {
  const error = jest.spyOn(toast, 'error');
  await answer(0, '今天');
  await history.remove(first());
  expect([answers.length, history.list.items.length]).toEqual([1, 1]);
  expect(error).toHaveBeenCalledWith('删除失败');
});

/*
 * Tests Plan and PlanPage against a scripted server that answers or refuses each request when the
 * test says so. Calls are started with void and settled afterwards, which lets a test hold
 * requests open and overlap them.
 */
import { Plan } from '../Plan';
import { scriptedServer } from '../scriptedServer';
import { PlanPage } from './PlanPage';

// Jest hoists this above the imports, so the modules under test already receive the fake client
// when they load.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

let server: ReturnType<typeof scriptedServer>;
let page: PlanPage;

/**
 * List positions start at 0 and major ids at 1: entries(2) holds the majors 1 and 2.
 */
const entries = (length: number) =>
  Array.from({ length }, (_, at) => ({ id: at, major_id: at + 1 }));

/**
 * init isn't awaited, since it can't finish before the answers below arrive. They follow the order
 * in which init asks, and the comparison request is left open for the test to settle.
 */
async function load(length: number) {
  void page.init();
  await server.answer('getdialogsynopsis');
  await server.answer('getmychoice', entries(length));
}

beforeEach(() => {
  jest.useFakeTimers();
  server = scriptedServer();
  page = new PlanPage(7);
});

// The add of 97 comes while 98 is still pending and is dropped, so two requests go out, not three.
// With 15 entries loaded, the plan is full once 99 is in. Looking up '99' as a string finds the
// numeric id.
test('a refused add leaves room for the next; one add runs at a time and keeps the rank', async () => {
  await load(15);
  const { plan } = page;
  void plan.handleReplace({ major_id: 98 });
  void plan.handleReplace({ major_id: 97 });
  await server.refuse('addtochoice');
  expect(plan.isFull).toBe(false);

  void plan.handleReplace({ major_id: 99, major_qs: 4 });
  await server.answer('addtochoice');
  expect(server.sent('addtochoice')).toMatchObject([
    { add_major_id: 98 },
    { add_major_id: 99, add_major_qs: 4 },
  ]);
  expect([plan.isFull, plan.has('99')]).toEqual([true, true]);
});

// After each refusal the plan asks for the list again, and the list decides: 98 counts as added in
// the first case and as removed in the second.
test('the plan tells what an add or a removal has done whose answer got lost', async () => {
  const plan = new Plan(7);
  void plan.handleReplace({ major_id: 98 });
  await server.refuse('addtochoice');
  await server.answer('getmychoice', [{ id: 1, major_id: 98 }]);
  expect(plan.has(98)).toBe(true);
  void plan.remove([98]);
  await server.refuse('movefromchoice');
  await server.answer('getmychoice', []);
  expect(plan.has(98)).toBe(false);
});

// The second load gets its list but no synopsis, so the page still shows an error. In the last
// part the newer load is answered first with a count of 2; the older one's 9 is then ignored, and
// the refused list leaves the two entries in place.
test('a first failure shows, a later one keeps the page, and an overtaken load changes nothing', async () => {
  void page.init();
  await server.answer('getdialogsynopsis');
  await server.refuse('getmychoice');
  expect(page.status).toBe('error');
  void page.init();
  await server.answer('getdialogsynopsis', null);
  await server.answer('getmychoice', entries(2));
  expect(page.status).toBe('error');

  await load(2);
  await server.answer('getmychoicecompair', null);
  expect([page.status, page.comparisonStatus]).toEqual(['success', 'error']);

  void page.init();
  void page.init();
  await server.answer('getdialogsynopsis', { choice_count: 2 }, -1);
  await server.answer('getdialogsynopsis', { choice_count: 9 });
  await server.refuse('getmychoice');
  expect([page.status, page.synopsis.choice_count, page.plan.myChoiceList.length]).toEqual([
    'success',
    2,
    2,
  ]);
});

// Ticking 2 and 1 selects all, the first chooseAll clears, the second selects both, and unticking
// 1 leaves [2]. The second delMajor falls into the pending first one and sends nothing.
test('ticks and 全选 follow each other; a refused deletion keeps them, an accepted one ends managing', async () => {
  await load(2);
  page.manage();
  page.onMajorClick(2);
  page.onMajorClick(1);
  expect(page.isAllSelected).toBe(true);
  page.chooseAll();
  expect(page.selection).toEqual([]);
  page.chooseAll();
  page.onMajorClick(1);

  void page.delMajor();
  void page.delMajor();
  await server.refuse('movefromchoice');
  expect(server.sent('movefromchoice')).toEqual([{ dialog_id: 7, move_major_ids: '2' }]);
  expect([page.isManaging, page.selection]).toEqual([true, [2]]);
  void page.delMajor();
  await server.answer('movefromchoice');
  expect([page.isManaging, page.selection, page.plan.myChoiceList.length]).toEqual([false, [], 1]);
});

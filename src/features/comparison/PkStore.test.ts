/*
 * Tests the comparison store against requests that the test answers by hand, in an order of its
 * choosing. The mocked `post` puts each request in `asked` and leaves it open until `answer` is
 * called, which is how overlapping loads, deletes and pins are played through. The store and the
 * list are new for each test.
 */
import { post } from '#/api/client/post';
import { toast } from '#/core/toast/toast';
import { idsOf, PkStore } from './PkStore';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

let store: PkStore;
/** The requests that are out, oldest first. */
let asked: { ids: string; answer: (code?: number) => Promise<void> }[];

beforeEach(() => {
  store = new PkStore();
  asked = [];
  jest.mocked(post).mockImplementation(
    (_path, fields) =>
      new Promise((resolve) => {
        const ids = String(fields?.ids);
        // The answer holds one programme for each id asked for, and null data when none was.
        const data = { data: ids ? ids.split(',').map((id) => ({ id: Number(id) })) : null };
        const answer = async (code = 0) => {
          resolve({ code, message: '服务繁忙', data });
          // Lets the store's pending promise steps run, so the test sees the table after the
          // answer was taken in.
          await new Promise(setImmediate);
        };
        asked.push({ ids, answer });
      }),
  );
});

async function show(ids: string) {
  void store.setPklistByIds(ids);
  // Taken out of `asked`, so that index 0 is the first request a test makes after this setup.
  await asked.pop()?.answer();
}

// The 0 is the column for adding a programme; it goes once there are five.
test.each([
  ['', '0'],
  ['1,2,3,4', '1,2,3,4,0'],
  ['1,2,3,4,5', '1,2,3,4,5'],
])('the programmes "%s" make the columns %s', async (ids, columns) => {
  await show(ids);
  expect(idsOf(store.pkList)).toBe(columns);
});

test('of two loads the newer counts, whichever is answered first', async () => {
  const loads = [store.setPklistByIds('1'), store.setPklistByIds('2')];
  // The newer request is answered first, so the older answer comes last and must still be dropped.
  await asked[1]?.answer();
  await asked[0]?.answer();
  expect(await Promise.all(loads)).toEqual([false, true]);
  expect(idsOf(store.programmes)).toBe('2');
});

test('a second delete does not bring the first programme back', async () => {
  await show('1,2,3');
  store.deleteMajor(0);
  // Programme 1 is still in the table here, so index 1 is programme 2. The store remembers that 1
  // is leaving and therefore asks for 3 alone.
  store.deleteMajor(1);
  expect(asked.map(({ ids }) => ids)).toEqual(['2,3', '3']);
  expect(store.loadingStatus).toBe('success');
  for (const { answer } of asked) await answer();
  expect(idsOf(store.pkList)).toBe('3,0');
});

test.each([
  ['the last delete', () => store.deleteMajor(1)],
  ['a reset', () => store.init()],
])('%s drops the load that is out', async (_, act) => {
  await show('1,2');
  store.deleteMajor(0);
  act();
  // With no programme left there is nothing to ask for, so just the request of the first delete is
  // out; its answer must not bring 2 back.
  expect(asked).toHaveLength(1);
  await asked[0]?.answer();
  expect(idsOf(store.pkList)).toBe('0');
});

test('a pinned column is always the first', async () => {
  const state = () => [idsOf(store.programmes), store.fixedId];
  await show('1,2,3');
  store.setItLeft(2);
  expect(state()).toEqual(['3,1,2', 3]);
  // Letting the pin go leaves the order as it is.
  store.setItLeft(0);
  expect(state()).toEqual(['3,1,2', null]);

  store.deleteMajor(0);
  // Pins programme 2 while the answer for 1,2 is on its way. That answer puts 1 first, so the pin
  // can't stay.
  store.setItLeft(2);
  await asked[0]?.answer();
  expect(state()).toEqual(['1,2', null]);
});

test.each([
  [false, 'error'],
  [true, 'success'],
])('a failure (silent: %p) keeps the columns and says why', async (isSilent, status) => {
  const text = jest.spyOn(toast, 'text');
  await show('1');
  const load = store.setPklistByIds('1,2', false, isSilent);
  await asked[0]?.answer(1);
  // The status stays 'success' in the silent case because loading was not shown either; the
  // message appears in both.
  expect([await load, store.loadingStatus, idsOf(store.pkList)]).toEqual([false, status, '1,0']);
  expect(text).toHaveBeenCalledWith('服务繁忙');
});

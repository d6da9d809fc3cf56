/*
 * Plays visits through a new tracker and counts the reports that reach the mocked `post`. A row
 * gives the user, the visits, the reply codes in order and the number of reports expected.
 */
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores, type UserInfo } from '#/core/state/stores';
import { DepthAccessTracker } from './depthAccessTracker';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const user = (info: Partial<UserInfo>) => ({ id_guest: 1, token: 't', ...info });
const NEW = user({ creat_at: '2026-03-01 09:30:00' });

type Visit = Parameters<DepthAccessTracker['trackAccess']>;
const UNIV: Visit = ['school', 12];
/**
 * The same id as `UNIV`, so the two differ by type alone.
 */
const MAJOR: Visit = ['major', 12];
const CASE: Visit = ['case', 3];

// In the third row the 400 leaves both records in place and nothing marked as reported, so the
// third item reports again.
test.each<[string, UserInfo | null, Visit[], number[], number]>([
  ['two items', NEW, [UNIV, MAJOR, UNIV, CASE], [0], 1],
  ['one item twice', NEW, [UNIV, UNIV], [0], 0],
  ['a failed report, then a third item', NEW, [UNIV, MAJOR, CASE], [400, 0], 2],
  ['a guest', null, [UNIV, MAJOR], [0], 0],
  ['no date of registration', user({}), [UNIV, MAJOR], [0], 0],
  ['exactly an hour', user({ creat_at: '2026-03-01 09:00:00' }), [UNIV, MAJOR], [0], 1],
  ['more than an hour', user({ creat_at: '2026-03-01 08:59:59' }), [UNIV, MAJOR], [0], 0],
])('%s', async (_, info, items, codes, reports) => {
  jest.useFakeTimers({ now: Date.parse('2026-03-01T10:00:00+08:00') });
  createStores();
  stores.userStore.info = info;
  // Rows that never report leave a queued reply behind, which the reset drops.
  jest.mocked(post).mockReset();
  for (const code of codes) {
    jest.mocked(post).mockResolvedValueOnce({ code, message: '', data: {} });
  }

  const tracker = new DepthAccessTracker();
  // One at a time, as the reply to a report must be in before the next visit is judged.
  for (const item of items) await tracker.trackAccess(...item);
  expect(jest.mocked(post).mock.calls.map(([path]) => path)).toEqual(
    Array(reports).fill('ad/deepView'),
  );
});

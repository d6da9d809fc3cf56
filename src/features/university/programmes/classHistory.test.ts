/*
 * Starts from an unreadable stored text and lets several adds overlap, to check order, length and
 * the absence of doubles.
 */
import { appStorage } from '#/core/storage/appStorage';
import { classHistory } from './classHistory';

const add = (...ids: number[]) =>
  classHistory.add(ids.map((id) => ({ id, name: '', type: 'major_cate_ids', parent_id: 1 })));

test('the history keeps the four newest classes once each, whatever was stored', async () => {
  await appStorage.setItem('SchoolMajorHistory', '{broken');
  // The adds are started without waiting for each other. The list goes from 1,2,3 to 4,3,1,2 and
  // then to 5,4,3,1, where 2 falls off the end.
  await Promise.all([add(1, 2, 3), add(4, 3), add(5)]);
  expect((await classHistory.read()).map(({ id }) => id)).toEqual([5, 4, 3, 1]);
});

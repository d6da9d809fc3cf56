/*
 * Runs `useFollowedSchools` against a stubbed `chooseFollowList` that names schools 12 and 13
 * every time, so a school can only be absent because the hook filtered it out.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { CollectionType } from '#/ui/detail/CollectionType';
import { useFollowedSchools } from './useFollowedSchools';

test('an answer that was under way brings no removed school back; a later one may', async () => {
  createStores();
  // Without a token the hook returns an empty list whatever was loaded.
  runInAction(() => {
    stores.userStore.info = { id_guest: 7, token: 'xiaoman' };
  });
  const data = [12, 13].map((id) => ({ id, majors: [] }));
  jest.spyOn(api, 'chooseFollowList').mockResolvedValue({ code: 0, message: '', data });
  const { result } = renderHook(() => useFollowedSchools(jest.fn()), {
    wrapper: NavigationContainer,
  });
  const ids = () => result.current.schools.map(({ id }) => id);

  // The order is the point: the load empties its notes of removed items as it starts, then 12 is
  // noted, then the answer is filtered by that note. Removing 12 before the load would lose the
  // note and bring it back.
  await act(async () => {
    const loading = result.current.getChooseFollowList();
    result.current.removeFollowItem({ id: 12, type: CollectionType.海外院校 });
    await loading;
  });
  expect(ids()).toEqual([13]);

  // The second load starts with empty notes, so 12 returns.
  await act(result.current.getChooseFollowList);
  expect(ids()).toEqual([12, 13]);
});

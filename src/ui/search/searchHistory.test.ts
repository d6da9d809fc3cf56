import { runInAction } from 'mobx';
import { createStores } from '#/app/createStores';
import { stores, type UserInfo } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { searchHistory } from './searchHistory';

beforeEach(createStores);

const stored = async () => (await searchHistory.read('key')).map(({ keyword }) => keyword).join('');

test.each([
  ['addToFront', 'a', 'abc'],
  ['addToFront', 'd', 'dbac'],
  ['addIfNew', 'a', 'bac'],
  ['addIfNew', 'd', 'dbac'],
] as const)('%s %s to b, a, c', async (add, keyword, after) => {
  await appStorage.setItem('key', JSON.stringify([...'bac'].map((one) => ({ keyword: one }))));
  await searchHistory[add]('key', { keyword });
  expect(await stored()).toBe(after);
});

test.each(['{x', '{}', '[null]', ''])('over %j, two adds at once both stay', async (value) => {
  await appStorage.setItem('key', value);
  void searchHistory.addToFront('key', { keyword: 'a' });
  void searchHistory.addIfNew('key', { keyword: 'b' });
  expect(await stored()).toBe('ba');
});

test('nobody sees what another student has searched for, nor clears it', async () => {
  const signIn = (id_guest?: number) =>
    runInAction(() => {
      stores.userStore.info = id_guest ? ({ id_guest } as UserInfo) : null;
    });
  const shown: string[] = [];
  await appStorage.removeItem('key');
  await searchHistory.addToFront('key', { keyword: 'g' });
  for (const id_guest of [1, 2]) {
    signIn(id_guest);
    await searchHistory.addToFront('key', { keyword: 'same' });
    await searchHistory.addIfNew('key', { keyword: `${id_guest}` });
    shown.push(await stored());
  }
  await searchHistory.clear('key');
  for (const id_guest of [1, 2, undefined]) {
    signIn(id_guest);
    shown.push(await stored());
  }
  expect(shown).toEqual(['1sameg', '2sameg', '1same', '', '']);
});

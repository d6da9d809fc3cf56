import { appStorage } from '#/core/storage/appStorage';
import { searchHistory } from './searchHistory';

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

import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { openArticle } from './openArticle';

jest.mock('#/api/client/post', () => ({ post: jest.fn(async () => ({ code: 0 })) }));

test.each([
  [{ id: 5, id_news: 88 }, 'case?id=88'],
  [{ id_news: 88 }, 'case?id=88'],
  [{ id: 5, id_news: '' }, 'article?id=5'],
  [{ id: '0', id_news: null }, undefined],
])('a tap on the row %j opens %s', (row, address) => {
  createStores();
  const login = jest.spyOn(stores.onePassStore, 'login').mockResolvedValue(undefined as never);
  openArticle({ title: '', ...row }, 104);
  expect(login.mock.lastCall?.[0]).toBe(address);
});

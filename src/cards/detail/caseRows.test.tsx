/*
 * Runs the paging hook and the row hook together against a mocked `post`, then checks the rule
 * that picks a playing lecture. The test holds every answer back and releases it by hand, so it
 * controls what happens while a request is open.
 */
import { act, renderHook } from '@testing-library/react-native';
import { isValidElement } from 'react';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { lectureAt } from './lectureRules';
import { type CasePage, useCasePages } from './useCasePages';
import { useCaseRows } from './useCaseRows';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

/**
 * Ids count up from `from`; the first `own` cases are the page's own and the others similar.
 */
const page = (from: number, count: number, own = count): CasePage => ({
  code: 0,
  message: '',
  data: Array.from({ length: count }, (_, place) => ({
    id_news: from + place,
    title_news: '',
    is_same: Number(place < own),
  })),
});

test('cases come page by page: once each, again after a refusal, the first similar one with the banner', async () => {
  createStores();
  // One resolver for each request; `answer` settles the latest.
  const answers: ((answer: CasePage) => void)[] = [];
  jest
    .mocked(post)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)));
  const first = page(0, 20);
  const { result } = renderHook(() =>
    useCaseRows(useCasePages({ univ_id: 1, from: 1 }, first), {
      notice: '暂无',
      postAnalyticsData() {},
      onConsult() {},
    }),
  );
  const rest = () => act(async () => result.current.rows?.more());
  const answer = (with_: CasePage) => act(async () => answers.at(-1)?.(with_));
  const banners = () =>
    result.current.rows?.keys.flatMap((_, index) => {
      const row = result.current.rows?.render(index);
      return isValidElement<{ hasBanner: boolean }>(row) && row.props.hasBanner ? index : [];
    });

  await act(async () => {});
  expect(banners()).toEqual([]);
  const { head } = result.current;
  // The second rest comes while page 2 is still open and must not ask again.
  await rest();
  await rest();
  await answer({ code: 1, message: '繁忙', data: null });
  await rest();
  // Ids 20 to 39 with three own ones: 20, 21 and 22 are own, so the banner belongs to row 23.
  await answer(page(20, 20, 3));
  expect(banners()).toEqual([23]);
  await rest();
  // An empty page ends the list, so the rest after it asks nothing.
  await answer(page(40, 0));
  await rest();

  expect(result.current.rows?.keys).toHaveLength(40);
  // Another head would draw all sections of the page anew.
  expect(result.current.head).toBe(head);
  // Page 1 was handed over and never asked for. Page 2 appears twice because of the refusal.
  // Comparing strings also checks the order of the fields.
  expect(jest.mocked(post).mock.calls.map(([, fields]) => JSON.stringify(fields))).toEqual(
    [2, 2, 3].map((number) => `{"univ_id":1,"page":${number},"per_page":20,"from":1}`),
  );
});

// -20 would give card -1 and is held at 0.
test('the lecture that plays where the strip rests', () => {
  expect([-20, 90, 199.6, 350, 450].map(lectureAt)).toEqual([0, 0, 1, 1, 2]);
});

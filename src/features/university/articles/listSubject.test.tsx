/*
 * Checks a list's request, its share addresses and where it ends. The network call is mocked, so a
 * case sends its params through askForPage, looks at what reached post, and then builds the share
 * option from the same params.
 */
import { post } from '#/api/client/post';
import { askForPage, readListPage, shareOptionOf } from './listSubject';

// The mock answers undefined, so only the arguments of the call are tested here.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

test.each([
  {
    params: { school_id: '12', major_id: '345', infotype: '1' },
    request: [
      'information/infobytype',
      { type: 2, school_id: '12', major_id: '345', page_size: 20 },
    ],
    names: { univ_name: '某大', major_cname: '金融' },
    share: ['某大·金融的视频讲座', '/videolist/s12m345', 'type=1&schoolid=12&majorid=345'],
  },
  {
    params: { school_id: '12', collegetype: '1', infotype: '2' },
    request: ['collegelib/app/informationList', { type: 1, infotype: '2' }],
    names: { univ_name: '某大', major_cname: null },
    share: ['某大的留学资讯', '/articlelist/s12', 'type=2&schoolid=12'],
  },
  {
    params: { country_id: '7', collegetype: '1', infotype: '2' },
    request: ['information/infobycountry', { country_id: '7', page: 3 }],
    names: { cname_country: '英国' },
    share: ['英国的留学资讯', '/articlelist/c7', 'type=2&country_id=7'],
  },
])('the list of $params', async ({ params, request, names, share: [title, link, query] }) => {
  await askForPage(params, 3);
  // The request may hold more fields than a case lists; those listed must match.
  expect(jest.mocked(post).mock.lastCall).toMatchObject(request);
  expect(shareOptionOf({ ...params, wxPath: 'list' }, names)).toEqual({
    shareTitle: title,
    shareLink: expect.stringMatching(`${link}$`),
    shareWXMinPath: `/list?is_new_style=1&${query}`,
  });
});

test('a list ends with its total, or with an empty page before it', () => {
  const endsWith = (count: number, page: number) =>
    readListPage({ list: Array(count).fill({}), total: '45' }, page).end;
  // Against a total of 45, a full page 2 reaches 40 and goes on, 5 rows on page 3 reach 45, and an
  // empty page 2 ends the list early.
  expect([endsWith(20, 2), endsWith(5, 3), endsWith(0, 2)]).toEqual([false, true, true]);
});

import { ClickTypes } from '#/api/analytics';
import { config } from '#/core/settings/config';
import {
  authorRowOf,
  fileNameOf,
  gateOf,
  hasAuthorCard,
  hasLeadVideo,
  picturesIn,
} from './articleRules';
import { linkTarget } from './linkTarget';

const STUDENT = { id_guest: 1, token: 't', sign_date: '' };
const CLIENT = { ...STUDENT, sign_date: '2025-10-08' };

test.each([
  // editor, kind, video → what is withheld, and whether there is a video box
  [0, 1, 'v.mp4', 'video', true],
  [0, 2, '', 'body', false],
  [1, 1, 'v.mp4', 'body', false],
  [1, 2, 'v.mp4', 'video', true],
  [1, 2, '', 'video', false],
])('the gate of editor %d, kind %d, video "%s"', (is_new, article_kind, video, gate, hasBox) => {
  const article = { id: 1, is_new, article_kind, video, level_limit: 2 };
  expect(hasLeadVideo(article)).toBe(hasBox);
  const loggedOut = { ...CLIENT, token: '' };
  const gates = [null, STUDENT, loggedOut, CLIENT].map((user) => gateOf(article, user));
  expect(gates).toEqual([gate, gate, gate, null]);
  expect(gateOf({ ...article, level_limit: 3 }, null)).toBeNull();
});

const CONSULTANT = { id: 4, userid: 9, adviser_status: 1 };

test.each([
  [{ ...CONSULTANT, type: 3 }, '7', 'school', false],
  [CONSULTANT, undefined, 'consultant', true],
  [CONSULTANT, '7', 'line', false],
  [{ ...CONSULTANT, userid: 0 }, undefined, 'line', true],
  [{ ...CONSULTANT, id: 0 }, undefined, 'consultant', false],
  [null, undefined, 'line', false],
])('author %j with adviser_id %s', (author, adviserId, row, hasCard) => {
  expect([authorRowOf(author, adviserId), hasAuthorCard(author, adviserId)]).toEqual([
    row,
    hasCard,
  ]);
});

test('the pictures of a body are named as the renderer names them', () => {
  const body = `<img data-src="x" src="a.png?v=1&amp;w=2"><img data-role="div" src="b.png">
    <IMG src="c.png"><img src=d.png><img alt="" src='e.png'>`;
  expect(picturesIn(body)).toEqual(['a.png?v=1&w=2', 'e.png']);
});

test('an attachment is named by the end of its address', () => {
  expect(fileNameOf('https://x/name-1name-表.pdf')).toBe('表.pdf');
  expect(fileNameOf('https://x/files/表.pdf')).toBe('表.pdf');
});

describe.each(['', '?a_b=1', '#top'])('a link that ends in "%s"', (end) => {
  const targetOf = (path: string) => linkTarget(`${config.mainSite}${path}${end}`);

  test.each([
    ['/univ_123', 'univ', '123', ClickTypes.UnivDetail],
    ['/majr_4/', 'major', '4', ClickTypes.MajorDetail],
    ['/newst_8', 'case', '8', ClickTypes.CaseDetail],
    ['/adviseroffer_55', 'case', '55', ClickTypes.CaseDetail],
    ['/adviserarticle_56', 'article', '56', ClickTypes.ArticleDetail],
    ['/article_12_x', 'article', '12', ClickTypes.ArticleDetail],
    ['/adviser_7', 'adviser', '7', ClickTypes.Adviser],
    ['/achievement_9', 'achievement', '9', ClickTypes.Achievement],
  ])('%s opens its screen', (path, route, id, click) => {
    expect(targetOf(path)).toEqual({
      address: `pathar://${route}?id=${id}`,
      click,
      related_id: id,
    });
  });

  test('leads to a course, to all of them, or goes on unchanged', () => {
    expect(targetOf('/course_9')).toEqual({ address: `${config.shareHost}/course/9` });
    expect(targetOf('/course')).toEqual({ address: 'enhance', click: ClickTypes.BgEnhancement });
    const others = ['/adviser', '/university', '/about_us'].map((path) => config.mainSite + path);
    for (const href of [...others, 'https://other.example/univ_3', 'pathar://univ?id=3']) {
      expect(linkTarget(href + end)).toEqual({ address: href + end });
    }
  });
});

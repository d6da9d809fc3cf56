/*
 * Checks which addresses open without a login. The order of the expectations matters: the guest
 * rules keep the one free detail page in module state, so the first detail address with an id
 * claims it for the rest of the run.
 */
import { config } from '#/core/settings/config';
import { canOpenRouteWithoutLogin } from './guestRules';

const { mainSite, shareHost } = config;
const encoded = encodeURIComponent;

/** Every form under which a university may be asked for. */
const addresses = (id: number) => [
  `newuniv?id=${id}`,
  ` univ?from=home&id=${id}`,
  `pathar://univ?id=${id}`,
  `pathar://h5?${encoded(`pathar://univ?id=${id}`)}`,
  `pathar://h5?url=${encoded(`${shareHost}/univ/${id}?from=x`)}`,
  `${mainSite}/patharapp/univ?id=${id}`,
  `${mainSite}/patharapp/h5?url=${encoded(`pathar://univ?id=${id}`)}`,
  `https://any.test/school/univ?id=${id}`,
  `${shareHost}/univ/${id}?from=x`,
  `${mainSite}/univ_${id}#top`,
];

const answers = (urls: string[], signedIn = false) =>
  Promise.all(urls.map((url) => canOpenRouteWithoutLogin(url, signedIn)));

test('guests see the tabs, the search and one detail page in all forms of its address', async () => {
  const open = ['home', 'tab?screen=me', 'school', 'searchv2?keyword=MIT', 'pathar://debugpage'];
  const closed = [
    '',
    'newuniv',
    'newuniv?id=',
    'adviser?id=5',
    'report',
    'login',
    'mp:///pages/home/index',
    'https://any.test/page',
    `${shareHost}/adviser/5`,
    `${mainSite}/university`,
  ];
  // Neither list may claim the free page: the closed addresses lack an id or name no free kind of
  // page.
  expect(await answers(open)).not.toContain(false);
  expect(await answers(closed)).not.toContain(true);

  // The first form claims the key `newuniv?id=5`, and the others must come down to the same key.
  // `article?id=5` has the same id but another key.
  expect(await answers(addresses(5))).not.toContain(false);
  expect(await answers([...addresses(6), 'article?id=5'])).not.toContain(true);

  // A login opens everything, but doesn't renew what a guest may read.
  expect(await answers([...closed, ...addresses(6)], true)).not.toContain(false);
  expect(await answers(['univ?id=5', 'univ?id=6'])).toEqual([true, false]);
});

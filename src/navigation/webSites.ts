import { WebUrlPrefix } from '#/api/clientConfig';
import { config } from '#/core/config';

type DetailPage = {
  /** Stands anywhere in the web address, the id behind it. */
  keyword: string;
  route: string;
  /** The main site's addresses name the subject before the id: "/univ_12". */
  hasIdBehindUnderscore?: boolean;
};

const hostOf = (address: string) => address.replace(/^https?:\/\//, '');
const SHARE_SITE = hostOf(config.shareHost);
const MAIN_SITE = hostOf(config.mainSite);

const PATHS = [
  ['newst', 'case'],
  ['univ', 'univ'],
  ['majr', 'major'],
  ['article', 'article'],
  ['adviser', 'adviser'],
] as const;

/** The first match counts. */
const DETAIL_PAGES: readonly DetailPage[] = [
  { keyword: 'school/case?id=', route: 'case' },
  { keyword: 'school/univ?id=', route: 'univ' },
  { keyword: 'school/major?id=', route: 'major' },
  { keyword: 'article/article?id=', route: 'article' },
  { keyword: 'adviser?id=', route: 'adviser' },
  { keyword: 'report/detail?id=', route: 'reportdetail' },
  ...PATHS.map(([path, route]) => ({ keyword: `${SHARE_SITE}/${path}/`, route })),
  ...PATHS.map(([path, route]) => ({
    keyword: `${MAIN_SITE}/${path}`,
    route,
    hasIdBehindUnderscore: true,
  })),
];

/**
 * The address of the screen that shows the same as a detail page of the service's web sites. Other
 * pages begin like them ("/university"), so only a number counts as an id.
 */
export function detailScreenOf(url: string): string | undefined {
  const page = DETAIL_PAGES.find(({ keyword }) => url.includes(keyword));
  if (!page) return undefined;
  const [path = ''] = url.slice(url.indexOf(page.keyword) + page.keyword.length).split(/[?&#]/);
  const subject = page.hasIdBehindUnderscore ? path.replace(/^[^_]*_|^\//, '') : path;
  const [id = ''] = subject.split(/[/_]/);
  return /^\d+$/.test(id) ? `${page.route}?id=${id}` : undefined;
}

/** The screen that took the place of a web page. */
export function screenInsteadOf(url: string): string | undefined {
  const pages = [
    [`${WebUrlPrefix()}/report/index`, 'report'],
    [`${hostOf(config.webHost)}/order/#/detail?sid=62`, 'service'],
    [`${hostOf(config.secondMobileSite)}/course_0_1`, 'enhance'],
  ] as const;
  return pages.find(([page]) => url.includes(page))?.[1];
}

import { WebUrlPrefix } from '#/api/clientConfig';
import { config } from '#/core/settings/config';

type DetailPage = {
  /** Stands anywhere in the web address, the id behind it. */
  keyword: string;
  route: string;
  /** The main site's addresses name the subject before the id: "/univ_12". */
  hasIdBehindUnderscore?: boolean;
};

const hostOf = (address: string) => address.replace(/^https?:\/\//, '');
const SHARE_SITE = hostOf(config.shareHost);
export const MAIN_SITE = hostOf(config.mainSite);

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

/** The id that an address names behind its keyword. Other pages begin alike ("/university"), so only a number counts. */
export function idBehind(url: string, keyword: string, hasUnderscore = false): string | undefined {
  const [path = ''] = url.slice(url.indexOf(keyword) + keyword.length).split(/[?&#]/);
  const subject = hasUnderscore ? path.replace(/^[^_]*_|^\//, '') : path;
  const [id = ''] = subject.split(/[/_]/);
  return /^\d+$/.test(id) ? id : undefined;
}

/** The address of the screen that shows the same as a detail page of the service's web sites. */
export function detailScreenOf(url: string): string | undefined {
  const page = DETAIL_PAGES.find(({ keyword }) => url.includes(keyword));
  if (!page) return undefined;
  const id = idBehind(url, page.keyword, page.hasIdBehindUnderscore);
  return id && `${page.route}?id=${id}`;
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

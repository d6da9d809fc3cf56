import { PageNames } from '#/api/analytics/ids';
import { parseQueryString } from '#/core/addresses/queryString';

/** The last match counts: "newuniv?id=" is a university too. */
const PAGES = [
  ['article?id=', PageNames.Article],
  ['case?id=', PageNames.Case],
  ['univ?id=', PageNames.Univ],
  ['major?id=', PageNames.Major],
  ['report?id=', PageNames.Report],
  ['adviser?id=', PageNames.Adviser],
  ['rankdetail?id=', PageNames.RankDetail],
] as const;

/** The analytics page and the object that a link stands for. */
export function getPageInfo(url: string): { id: string; name: number } {
  const talk = /\/integral\/master-talk-detail\/(\d*)/.exec(url);
  if (talk) return { id: talk[1] ?? '', name: PageNames.WebViewPage };
  const page = PAGES.findLast(([fragment]) => url.includes(fragment));
  if (!page) return { id: '', name: PageNames.WebViewPage };
  return { id: parseQueryString(url).id ?? '', name: page[1] };
}

export const isDetailPage = (url: string): boolean =>
  /(article|case|univ|major)\?id=\d|webview\?|http/.test(url);

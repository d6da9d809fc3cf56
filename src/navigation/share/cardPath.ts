import { PageNames } from '#/api/analytics/ids';

/** Tells the mini-program from which kind of page a card was shared. */
const SOURCES = {
  university: '10900089999',
  programme: '10900099999',
  case: '10900109999',
} as const;

const SOURCE_BY_PAGE: Record<number, string> = {
  [PageNames.NewUniv]: SOURCES.university,
  [PageNames.NewMajor]: SOURCES.programme,
  [PageNames.NewCase]: SOURCES.case,
};

const SOURCE_BY_COLLECT_TYPE: Record<number, string> = {
  1: SOURCES.university,
  2: SOURCES.programme,
  3: SOURCES.case,
};

export const sourceOfPage = (page = 0) => SOURCE_BY_PAGE[page];
export const sourceOfCollectType = (type = 0) => SOURCE_BY_COLLECT_TYPE[type];

/** The mini-program page that a WeChat card opens, with its origin and who shared it. */
export function cardPath(path = '', source?: string, userId?: number): string {
  let card = path;
  if (card && !card.includes('from=app')) card += `${card.includes('?') ? '&' : '?'}from=app`;
  if (source) card += `&t=${source}`;
  if (userId) card += `${card.includes('?') ? '&' : '?'}u=${userId}`;
  return card;
}

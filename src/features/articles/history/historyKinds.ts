/*
 * Describes each kind of browsing history in a table, so that tabs, loading, deletion and sharing
 * can work from one entry instead of branching by kind. historyKindOf finds the entry for a
 * route's type, and idOf and shareOf read a record through it.
 */
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import type { ArticleRecord, CaseRecord, UnivListRow } from '#/cards/records';
import { addressTo, type ScreenName } from '#/navigation/addressTo';
import type { ShareParams } from '#/navigation/share/ShareParams';

/** Of each kind only its own fields are there. */
export type HistoryRecord = UnivListRow &
  MajorListRow &
  CaseRecord &
  ArticleRecord & { create_time_label?: string | null };

type Text = string | null | undefined;

export type HistoryKind = {
  type: number;
  name: string;
  route: ScreenName;
  click: number;
  deleteField: string;
  /** The list where such things are found, and the click of both the tab and the way there. */
  list: string;
  listClick: number;
  /** Its paths on the share host and in the mini-program, before the id. */
  paths: [web: string, miniProgram: string];
  /**
   * Picks the title and the icon for sharing out of the kind's own fields.
   */
  face: (record: HistoryRecord) => [title: Text, icon: Text];
};

/**
 * Stands apart from the table because historyKindOf also falls back to it.
 */
const SCHOOLS: HistoryKind = {
  type: 1,
  name: '学校',
  route: 'univ',
  click: ClickTypes.UnivDetail,
  deleteField: 'univ_id',
  list: addressTo('innertab', { tab: 0 }),
  listClick: ClickTypes.UnivList,
  paths: ['/univ/', '/subCollege/univ/detail?id_univ='],
  face: ({ univ_name, univ_logo }) => [univ_name, univ_logo],
};

/**
 * The order is that of the tabs, and HistoryRow's CARDS relies on the types running from 1 without
 * a gap.
 */
export const HISTORY_KINDS: readonly HistoryKind[] = [
  SCHOOLS,
  {
    type: 2,
    name: '专业',
    route: 'major',
    click: ClickTypes.MajorDetail,
    deleteField: 'major_id',
    list: addressTo('innertab', { tab: 1 }),
    listClick: ClickTypes.MajorList,
    paths: ['/majr/', '/subCollege/major/detail?id_majr='],
    // join writes a missing name as nothing, where a template would print 'null' or 'undefined'.
    face: ({ univ_name, major_cname, univ_logo }) => [[univ_name, major_cname].join(''), univ_logo],
  },
  {
    type: 3,
    name: '案例',
    route: 'case',
    click: ClickTypes.CaseDetail,
    deleteField: 'case_id',
    list: addressTo('innertab', { tab: 2 }),
    listClick: ClickTypes.CaseList,
    paths: ['/newst/', '/subCollege/case/detail?id_news='],
    face: ({ title_news, logo_univ }) => [title_news, logo_univ],
  },
  {
    type: 4,
    name: '资讯',
    route: 'article',
    click: ClickTypes.ArticleDetail,
    deleteField: 'info_id',
    list: addressTo('tab', { screen: 'home' }),
    listClick: ClickTypes.ArticleList,
    paths: ['/article/', '/pages/article/detail?id_article='],
    face: ({ title, cover }) => [title, cover],
  },
];

/**
 * Number lets '3' from a route match 3. A missing type becomes NaN, which equals nothing, and so
 * gives the schools.
 */
export const historyKindOf = (type: unknown) =>
  HISTORY_KINDS.find((kind) => kind.type === Number(type)) ?? SCHOOLS;

export const idOf = ({ route }: HistoryKind, record: HistoryRecord): Id =>
  route === 'case' ? record.id_news : record.id;

/**
 * The mini-program paths already hold their '?', so the rest is joined with '&': a case with id 7
 * gives '/subCollege/case/detail?id_news=7&from=app'.
 */
export function shareOf(kind: HistoryKind, record: HistoryRecord): ShareParams {
  const id = idOf(kind, record);
  const [web, miniProgram] = kind.paths;
  const [title, icon] = kind.face(record);
  return {
    shareLink: `${ShareUrlPrefix()}${web}${id}`,
    shareWXMinPath: `${miniProgram}${id}&from=app`,
    shareTitle: title ?? '',
    shareText: title ?? '',
    shareIcon: icon ?? '',
  };
}

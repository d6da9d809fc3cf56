/*
 * Holds the fixed options that the filters and tabs offer, and picks the badge image for a
 * ranking. Small builders turn plain lists of names into options whose id or key comes from the
 * position in the list, so a name added in the middle renumbers those after it. Other tables write
 * their ids out, because these have gaps or are shown out of order. The rank tables are built from
 * one set of band labels each, and the older `QsRank` is derived from `QsRank2`.
 */
import { contentUrl } from '#/core/addresses/contentUrl';
import type { FilterGroup, FilterOption, FilterTab, RankBrand } from './types';

type Group = FilterGroup & { key: string };

/**
 * Ids count from 0: in `TabUniv`, 学校排名 has id 1.
 */
const tabs = (...names: string[]): FilterTab[] =>
  names.map((name, id) => ({ id, name, currentName: '' }));

/**
 * `first` is the key of the first name. The project times in `MapCaseMore` start at 2, so 1年 is 2
 * and 2年以上 is 5, the same numbers as in `MapProjectTime`.
 */
const numbered = (names: readonly string[], first = 1) =>
  names.map((name, index) => ({ key: first + index, name }));

/** For the lists that compare exactly. */
const asText = (names: readonly string[]): FilterOption[] =>
  names.map((name, index) => ({ id: String(index + 1), name }));

const TabUniv = tabs('地区', '学校排名', '区域');
const TabMajor = tabs('地区', '专业类别', '学校排名');
const TabCase = tabs('地区', '专业类别', '本科院校', 'GPA');
const TabArticle = tabs('资讯栏目', '排序');
const TabReport = tabs('专业类别', '地区');
const TabAchievement = tabs('院校省份', '院校层次');
/** By the type of search, less one. */
export const TabList = [TabUniv, TabMajor, TabCase, TabArticle, TabReport, TabAchievement];

export const AiMajor = tabs('所属学校', '专业类别', '更多筛选', '排序规则');

/** The pages of the list screen. */
export const LIST_NAME = ['学校', '专业', '案例'];

/**
 * `sortList` takes its first name from here and `FilterBar` its default name, so a change of the
 * wording reaches both.
 */
export const DEFAULT_SORT = { list_sort: 1, recommend_name: '智能排序' };

export const sortList = [
  { key: 1, name: DEFAULT_SORT.recommend_name },
  { key: 2, name: '排名优先' },
  { key: 3, name: '热门优先' },
];

/**
 * The ids are the strings '1' to '4', so a strict comparison with the number 1 fails.
 */
export const OptionGpa = asText(['85以上', '80-85', '75-80', '75以下']);
export const OptionCollege = asText(['985院校', '211院校', '普通本科', '海外本科']);
export const OptionArticleOrder = asText(['按时间排序', '按阅读量排序']);
/** The last one stands for no class. */
export const ClassOption = ['商科', '社科', '工科', '理科', '不限'];

/**
 * Both images follow from the one brand word; the selected one differs only by its suffix.
 */
const button = (brand: string) => ({
  img: contentUrl(`orv-app/univ-list/button-${brand}.png?t=822`),
  selectImg: contentUrl(`orv-app/univ-list/button-${brand}-selected.png?t=822`),
});

/** "1-50" reads TOP50 on its chip, "51-100" TOP51-100 and "300+" TOP300+. */
const bands = (...labels: string[]) => [
  { key: 0, name: '不限', label: '不限' },
  ...labels.map((label, index) => ({
    key: index + 1,
    name: `TOP${label.replace(/^1-/, '')}`,
    label,
  })),
];

/**
 * Key 0 is 不限, so the bands start at 1: '1-50' is key 1 with the name TOP50, and '300+' is key 7.
 * `label` keeps the text as written here, with its lower bound.
 */
export const QsRank2: RankBrand = {
  key: 'qs_rank',
  name: 'QS排名',
  label: 'QS',
  ...button('qs'),
  child: bands('1-50', '51-100', '101-150', '151-200', '201-250', '251-300', '300+'),
};
const TimesRank2: RankBrand = {
  key: 'times_rank',
  name: 'Times',
  label: 'Times',
  ...button('times'),
  child: bands('1-10', '11-20', '21-30', '31-40', '40+'),
};
/**
 * Ten bands of twenty: step 0 gives '1-20' and step 9 gives '181-200'. With '200+' behind them,
 * that last band has key 11.
 */
const TWENTIES = Array.from({ length: 10 }, (_, step) => `${step * 20 + 1}-${step * 20 + 20}`);
export const UsNewsRank2: RankBrand = {
  key: 'news_rank',
  name: 'U.S. News',
  label: 'U.S. News',
  ...button('usnews'),
  child: bands(...TWENTIES, '200+'),
};
export const RankTypeList = [QsRank2, TimesRank2, UsNewsRank2];

/** For the older search list, whose paths count the bands from 0 = TOP50. */
export const QsRank = {
  key: 'qs_rank',
  name: 'QS排名',
  child: QsRank2.child.slice(1).map(({ name }, key) => ({ key, name })),
};

/**
 * The ids start at 2, so they can't be taken from the position.
 */
const MapProjectTime = [
  { id: 2, name: '1年' },
  { id: 3, name: '1-2年' },
  { id: 4, name: '2年' },
  { id: 5, name: '2年以上' },
];

/** In units of 10,000 yuan a year. The scale ends at 32, which stands for no upper bound. */
export const MapTuition = [
  { id: 0, name: '不限', min: 0, max: 100 },
  { id: 1, name: '10-15万', min: 10, max: 15 },
  { id: 2, name: '15-20万', min: 15, max: 20 },
  { id: 3, name: '20-25万', min: 20, max: 25 },
  { id: 4, name: '25-30万', min: 25, max: 30 },
  { id: 5, name: '30万以上', min: 30, max: 32 },
];

/** In the order in which they are shown. */
export const MapLangRequire = [
  { id: 1, name: '免语言要求' },
  { id: 2, name: '雅思', min: 0, max: 9, step: 0.5 },
  { id: 3, name: '托福', min: 0, max: 120, step: 1 },
  { id: 6, name: '托福（新版）', min: 0, max: 6, step: 0.5 },
  { id: 4, name: '六级', min: 0, max: 710, step: 1 },
  { id: 5, name: 'PTE', min: 0, max: 90, step: 1 },
];

/** In the order in which they are shown. */
const MapMajorFeature = [
  { id: 1, name: '新设专业' },
  { id: 2, name: '提前批' },
  { id: 4, name: '夏令营' },
  { id: 3, name: '春季入学' },
];

const MapInterview = [
  { id: 1, name: '无面试' },
  { id: 2, name: '有面试' },
];

/**
 * Each group's `id` equals its place in this array. That doesn't hold for the options inside: 夏令营
 * has id 4 but stands third.
 */
export const MapMajorMore: readonly (Group & { id: number })[] = [
  { id: 0, name: '项目时长', key: 'edu_years', child: MapProjectTime },
  { id: 1, name: '留学费用', key: 'edu_fee', child: MapTuition },
  { id: 2, name: '语言要求', key: 'lang', child: MapLangRequire },
  { id: 3, name: '专业特色', key: 'special_list', child: MapMajorFeature },
  { id: 4, name: '是否面试', key: 'is_interview', child: MapInterview },
];

/**
 * The language numbers differ from those of `MapLangRequire`: 六级 is 5 here and 4 there, PTE 6 here
 * and 5 there, so a choice can't be carried from one table to the other. The keys of 是否应届 must
 * stay text, since '1' and '+1' would both become 1 as numbers.
 */
export const MapCaseBg: readonly Group[] = [
  {
    key: 'bmajortype',
    name: '院校层次',
    child: numbered(['985院校', '211院校', '普通本科', '海外本科']),
  },
  {
    key: 'gpa_news',
    name: 'GPA成绩',
    child: numbered(['85以上', '80-85分', '75-80分', '75以下']),
  },
  {
    key: 'lang_score_status',
    name: '语言成绩',
    child: [
      { id: 1, key: 1, name: '免语言申请' },
      { id: 2, key: 2, name: '无语言申请' },
      { id: 3, key: 3, name: '雅思', min: 0, max: 9, step: 0.5 },
      { id: 4, key: 4, name: '托福', min: 0, max: 120, step: 1 },
      { id: 5, key: 5, name: '六级', min: 0, max: 710, step: 1 },
      { id: 6, key: 6, name: 'PTE', min: 0, max: 90, step: 1 },
      { id: 7, key: 7, name: '专四', min: 60, max: 100, step: 1 },
      { id: 8, key: 8, name: '专八', min: 60, max: 100, step: 1 },
    ],
  },
  {
    key: 'current_status',
    name: '是否应届',
    child: [
      { key: '1', name: '应届生' },
      { key: '+1', name: '已毕业' },
    ],
  },
];

/** Until the server's groups are there, which have the same form. */
export const MapCaseMore = [
  { key: 'school_rank', name: '学校排名', child: numbered(['qs排名', 'times', 'U.s.News']) },
  { key: 'edu_years', name: '项目时长', child: numbered(['1年', '1-2年', '2年', '2年以上'], 2) },
  { key: 'year_aply', name: '申请季', child: numbered(['2024', '2023', '2023以前']) },
  {
    key: 'tag_news',
    name: '案例标签',
    child: numbered(['港三新二', '英国G5', '王爱曼华', '常春藤联盟', '新常春藤', '澳洲八大']),
  },
];

/** What lies behind a rank: the badge of its ranking. */
export function rankTypeImage(name?: string | null): string {
  // Null and a missing name become empty text, and the search ignores case, so 'QS排名' matches
  // 'qs'.
  const brand = (name ?? '').toLowerCase();
  // The first match decides: a name with both 'qs' and 'times' gets the QS badge.
  if (brand.includes('qs')) return contentUrl('orv-app/univ-list/rank-qs.png');
  if (brand.includes('times')) return contentUrl('orv-app/univ-list/rank-times.png');
  // Also the answer for an empty or unknown name, not just for U.S. News.
  return contentUrl('orv-app/univ-list/rank-usnews.png?t=3');
}

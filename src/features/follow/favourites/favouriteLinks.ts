import { IntegralUrlPrefix, ShareUrlPrefix } from '#/api/clientConfig';
import { toQueryString } from '#/core/addresses/queryString';
import { CollectionType } from '#/ui/detail/CollectionType';
import { isFollowType } from '#/ui/detail/followRules';
import type { CollectItem } from './CollectItem';

/** Where a favourite stands: in the list of all, or in a group. */
export type Place = 'list' | 'group';

type Kind = {
  route: string;
  /** On the share site. Without it the row's own address is shared. */
  path?: string;
  /** In the records. */
  name?: string;
  /** The mini-program's page, and another one for a group. */
  page?: string;
  groupPage?: string;
  /** The poster that goes with a share. */
  picture?: 'major' | 'case';
};

const KINDS: Record<number, Kind> = {
  [CollectionType.海外院校]: {
    route: 'univ',
    path: '/univ/',
    name: '学校',
    page: '/pages/univ/detail?id_univ=',
    groupPage: '/subCollege/univ/detail?id_univ=',
    picture: 'major',
  },
  [CollectionType.专业]: {
    route: 'major',
    path: '/majr/',
    name: '专业',
    page: '/pages/major/detail?id_majr=',
    groupPage: '/subCollege/major/detail?id_majr=',
    picture: 'major',
  },
  [CollectionType.案例]: {
    route: 'case',
    path: '/newst/',
    name: '案例',
    page: '/pages/case/detail?id_news=',
    groupPage: '/subCollege/case/detail?id_news=',
    picture: 'case',
  },
  [CollectionType.实习]: { route: 'interndetail', path: '/post/', name: '实习' },
  [CollectionType.文章]: {
    route: 'article',
    path: '/article/',
    name: '资讯',
    page: '/pages/article/detail?id_article=',
  },
  [CollectionType.竞赛库]: { route: 'racedetail' },
  [CollectionType.录取数据]: {
    route: 'reportdetail',
    path: '/report/',
    name: '录取报告',
    page: '/pages/report/detail?id=',
  },
  [CollectionType.本科院校]: { route: 'college', path: '/college/' },
};

/** A home university's own address comes first. */
const kindOf = ({ type, url }: CollectItem): Kind | undefined =>
  Number(type) === CollectionType.本科院校 && url ? undefined : KINDS[type];

export function addressOf(item: CollectItem, place: Place) {
  const { cid, type, url } = item;
  const query = toQueryString({ id: cid });
  if (Number(type) === CollectionType.录取数据 && place === 'list') {
    return `${IntegralUrlPrefix()}/admissionReport?${query}&showLoading=false`;
  }
  const kind = kindOf(item);
  return kind ? `${kind.route}?${query}` : url;
}

export function shareOf(item: CollectItem, place: Place) {
  const { cid, url, title, logo } = item;
  const { path, name, page, groupPage = page, picture }: Partial<Kind> = kindOf(item) ?? {};
  const miniPage = place === 'group' ? groupPage : page;
  const params = {
    shareTitle: title ?? '',
    shareText: title ?? '',
    // Without its own, the sheet takes the service's logo.
    ...(logo && { shareIcon: logo }),
    shareLink: path ? `${ShareUrlPrefix()}${path}${cid}` : (url ?? ''),
    ...(miniPage && { shareWXMinPath: `${miniPage}${cid}&from=app` }),
  };
  return { params, module_name: name, picture };
}

export const removalQuestion = ({ type }: CollectItem) =>
  `确定要删除这个${isFollowType(Number(type) as CollectionType) ? '关注' : '收藏'}吗？`;

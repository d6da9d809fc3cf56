import { PageNames } from '#/api/analytics';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { stores } from '#/core/state/stores';
import type { ShareParams } from '#/navigation/share/ShareParams';
import type { ResultType } from './records';
import { type Scope, subjectOf } from './scope';

/** The list's name, the two topics of the title, and the two of the text. */
const SCHOOLS = ['院校列表', '申请要求-专业设置', '申请要求', '专业设置'] as const;
const WORDS = {
  1: SCHOOLS,
  2: ['专业列表', '申请条件-学费', '申请条件', '学费'],
  3: ['案例列表', '录取条件-院校专业背景', '录取条件', '申请院校专业背景'],
  4: ['资讯列表', '留学动态-申请经验', '动态', '申请经验'],
  5: ['录取报告', '录取数据-申请成功率', '录取数据', '申请成功率'],
  6: SCHOOLS,
} as const;

function share(scope: Scope, page: number, tail: string, texts: ShareParams) {
  // Only what would end or change the path's segment: the rest stays readable in a chat.
  const subject = subjectOf(scope).replace(/[/?#%\s]/g, encodeURIComponent);
  stores.appStore.showShareMenu(
    {
      ...texts,
      shareIcon: contentUrl('orv-app/share-logo.png'),
      shareLink: `${ShareUrlPrefix()}/searchr/${subject}/${tail}`,
    },
    { page, f_related_id: scope.univ_id },
  );
}

export function shareResult(scope: Scope) {
  const study = `${scope.keyword}硕士留学申请`;
  share(scope, PageNames.SearchResult, `6/${scope.coll_type}/0`, {
    shareTitle: `${study}Orva汇总${study}院校列表、专业列表、案例列表、录取报告等留学信息`,
    shareText: `${study}Orva`,
  });
}

/** A list without a type is shared as the page of all results. */
export function shareList(scope: Scope, type: ResultType | undefined) {
  if (!type) return shareResult(scope);
  const study = `${scope.keyword}硕士留学`;
  const [list, topics, first, second] = WORDS[type];
  const stop = type === 6 ? '' : '。';
  share(scope, PageNames.SearchList, `${type}/3/0/${scope.coll_type}`, {
    shareTitle: `${study}申请${list}-${topics}-Orvane留学`,
    shareText: `${study}申请${list}汇总${study}${first}及${study}${second}信息。可快速查看${study}申请信息${stop}`,
  });
}

import { api } from '#/api/catalogue';
import type { ApiResponse } from '#/api/types';
import type { ServerPage } from '#/ui/lists/readPage';
import type { ResultRecord, ResultType } from '../records';
import { SearchType } from '../SearchType';
import type { Scope } from '../scope';

export type Section = {
  type: ResultType;
  name: string;
  data: readonly ResultRecord[];
  count: number;
};

const PARTS = [
  [1, 'univ'],
  [2, 'major'],
  [3, 'case'],
  [4, 'article'],
  [5, 'report'],
] as const;

type Answer = { [Part in (typeof PARTS)[number][1]]?: ServerPage<ResultRecord> | null };

/** The parts that found something. An answer that lacks a part is a failure. */
export async function loadSections(scope: Scope): Promise<ApiResponse<Section[]>> {
  const answer = await api.getSearchResult<Answer>(scope.keyword, scope.univ_id, scope.coll_type);
  if (answer.code !== 0) return { ...answer, data: null };
  const sections: Section[] = [];
  for (const [type, field] of PARTS) {
    const part = answer.data?.[field];
    if (!part) return { code: 1, message: '加载失败', data: null };
    const count = Number(part.total);
    if (count) sections.push({ type, name: SearchType[type] ?? '', data: part.data ?? [], count });
  }
  return { ...answer, data: sections };
}

type Scroll = { offset: number; contentHeight: number; windowHeight: number; isAndroid: boolean };

/** The tab of a scroll position; nothing where the current one stays. The last one's turn is the page's end. */
export function tabAt(anchors: readonly number[], { offset, ...page }: Scroll) {
  const bottom = offset + page.windowHeight - (page.isAndroid ? 60 : 120);
  if (bottom > page.contentHeight) return anchors.length - 1;
  const tab = anchors.findIndex((top, index) => top < offset && offset < (anchors[index + 1] ?? 0));
  return tab < 0 ? undefined : tab;
}

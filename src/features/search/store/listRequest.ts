/*
 * Turns a list's filter into the fields of one request and sends it to the endpoint for its kind.
 * listFields merges the filter with the search word, page and asker, then drops what is empty or a
 * mere label; askList only picks the path. They are separate so that a caller can keep the fields
 * it sent. Pass the same kind and isFindTab to both, since the flag decides the sorting in one and
 * the endpoint in the other.
 */
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { isAmerican } from '#/api/regions';
import type { Fields } from '#/api/types';
import { filledFields } from '#/filters/count/filledFields';
import { inYuan } from '#/filters/count/inYuan';
import type { ListFilterQuery } from '#/filters/types';
import type { ServerPage } from '#/ui/lists/readPage';
import type { ListKind, Rows } from './listKinds';

export type Asker = {
  keyword: string;
  coll_type: number;
  isFindTab?: boolean;
  /** Not of a guest. */
  user_id?: Id;
};

export const NO_FILTERS: Record<ListKind, ListFilterQuery> = {
  univ: {},
  major: {},
  case: { bgY: 0 },
  info: {},
};

const HOME_COLLEGE = 3;
const BY_READING = 2;

/** The server gets the other labels along with the filters. */
const NEVER_SENT = [
  'show',
  'optionRank',
  'optionArea',
  'currentTab',
  'recommend_name',
  'area_rank_name',
  'classY',
  'moreY',
  'moreName',
];

const cleaned = (fields: Fields) =>
  Object.fromEntries(
    Object.entries(filledFields(fields)).filter(([name]) => !NEVER_SENT.includes(name)),
  );

/** "-bk" tells the server that the word is the name of a university at home. */
export const searchWord = ({ keyword, coll_type }: Pick<Asker, 'keyword' | 'coll_type'>) =>
  keyword && coll_type === HOME_COLLEGE ? `${keyword}-bk` : keyword;

/** The word with which a list asks, and its panels count. */
export const wordFor = (kind: ListKind, asker: Pick<Asker, 'keyword' | 'coll_type'>) =>
  kind === 'case' ? searchWord(asker) : asker.keyword;

export function listFields(kind: ListKind, query: ListFilterQuery, page: number, asker: Asker) {
  const { coll_type, isFindTab, user_id } = asker;
  const { area_id, rank_type, rank_params } = query;
  const asked = { search_word: wordFor(kind, asker), page };
  // Outside the find tab the empty string overrides any sorting the query brings, and cleaned then
  // drops the field.
  const list_sort = isFindTab ? query.list_sort : '';
  // First for their place, and again since a query that was handed over may hold others.
  const filtered = {
    ...asked,
    ...query,
    ...asked,
    rank_params: rank_params === '0' ? '' : rank_params,
  };

  switch (kind) {
    case 'univ': {
      // A chosen ranking wins. Without one, area "12" (美国) gives news_rank, while "12,7" gives
      // none.
      const ranking = rank_type || (isAmerican(area_id) ? 'news_rank' : '');
      // Built from named fields instead of the whole query, so extras such as area_name or left_id
      // never go out.
      return cleaned({ ...asked, area_id, rank_type: ranking, rank_params, user_id, list_sort });
    }
    case 'major':
      // The converted fees must come after filtered to replace the raw ones: "50" goes out as
      // 500000. Empty bounds are dropped before the conversion.
      return cleaned({ ...filtered, ...inYuan(filledFields(query)), user_id, list_sort });
    case 'case':
      return cleaned({ ...filtered, coll_type, page_size: 20, user_id, list_sort: '' });
    case 'info':
      // Not passed through cleaned, which would drop the empty cate_id. A missing info_id counts
      // as -1, and both send that empty value.
      return {
        ...filledFields({ search_word: asked.search_word }),
        cate_id: Number(query.info_id ?? -1) === -1 ? '' : query.info_id,
        order_type: Number(query.info_sort_id) === BY_READING ? 'reading' : 'create_at',
        page,
        page_size: 20,
      };
  }
}

export function askList<Kind extends ListKind>(kind: Kind, fields: Fields, isFindTab = false) {
  const paths = {
    univ: isFindTab ? api.getUnivListV3B : api.getUnivListV3,
    major: isFindTab ? api.getMajorListV3B : api.getMajorListV3,
    case: api.getCaseListV3,
    info: api.getArticlesV3,
  };
  return paths[kind]<ServerPage<Rows[Kind]>>(fields);
}

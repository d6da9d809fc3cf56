import { api } from '#/api/catalogue';
import type { CountSource } from '../types';
import { countRows } from './countRows';
import { filledFields } from './filledFields';
import { inYuan } from './inYuan';
import { readCount } from './readCount';

type UniversityCount = { num?: number } | null;
type Collection = { news?: { total?: number } } | null;

/**
 * Counts what a list of schools, programmes or cases would hold.
 * @param newTypeName "案例合集案例" for the cases of a collection, "专业列表" for programmes that the screen
 *   has loaded and hands over as `query.list`
 */
export const listCount =
  (typeName: string, newTypeName = ''): CountSource =>
  (query, changes) => {
    const changed = { ...query, ...changes };
    if (newTypeName === '专业列表') return countRows(changed);

    const fields = filledFields(changed);
    if (newTypeName === '案例合集案例') {
      return readCount(api.getCaseCollection<Collection>(fields), (data) => data?.news?.total || 0);
    }
    switch (typeName) {
      case '学校':
        return readCount(api.getUnivListCount<UniversityCount>(fields), (data) => data?.num);
      case '专业':
        return readCount(api.getMajorListCount({ ...fields, ...inYuan(fields) }));
      case '案例':
        return readCount(api.getCaseListCount(fields));
      default:
        return undefined;
    }
  };

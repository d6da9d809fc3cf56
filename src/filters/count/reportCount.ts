/*
 * Merges the changes of a tap into the query, drops empty fields, turns tuition into yuan and asks
 * the endpoint for schools or for programmes. Any other type name sends nothing and gives no
 * number.
 */
import { aiPickApi } from '#/api/catalogue';
import type { CountSource } from '../types';
import { filledFields } from './filledFields';
import { inYuan } from './inYuan';
import { readCount } from './readCount';

/** Counts the schools or programmes that a report would show. */
export const reportCount =
  (typeName: string): CountSource =>
  (query, changes) => {
    const fields = filledFields({ ...query, ...changes });
    const priced = { ...fields, ...inYuan(fields) };
    switch (typeName) {
      case '学校':
        // Filtered a second time because `inYuan` puts "" back for open bounds; the request for
        // programmes keeps them.
        return readCount(aiPickApi.collegeFilterCount(filledFields(priced)));
      case '专业':
        return readCount(aiPickApi.majorFilterCount(priced));
      default:
        return undefined;
    }
  };

import type { ListFilterQuery } from '../types';
import { reportCount } from './reportCount';
import { useLiveCount } from './useLiveCount';

/** The live count of the panels that only a report has. */
export const useSearchQueryCount = (query: ListFilterQuery, count: number, typeName = '') =>
  useLiveCount(query, count, reportCount(typeName));

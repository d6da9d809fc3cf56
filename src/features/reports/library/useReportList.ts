/*
 * Loads the reports for a search and holds the two filters that narrow them. The search and the
 * applied filters form one `query` string, which identifies the rows for the paged list and for
 * the screens. The count functions ask for the total of a draft filter without applying it.
 */
import { useCallback, useState } from 'react';
import { api } from '#/api/catalogue';
import { readCount } from '#/filters/count/readCount';
import { appliedLabel } from '#/filters/panels/ticks/ticks';
import type { FilterOption } from '#/filters/types';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import { useLoaded } from '#/ui/page/useLoaded';
import type { MajorClassGroup } from './classChoice';
import type { ReportListItem } from './ReportItemNew';

type Answer = ServerPage<ReportListItem>;
type ReportFilterOptions = {
  majorList: readonly MajorClassGroup[];
  areaList: readonly FilterOption[];
};
type ClassFilterChoice = { ids?: string; label?: string };

const NO_OPTIONS: ReportFilterOptions = { majorList: [], areaList: [] };

async function initOption(attempts = 4): Promise<ReportFilterOptions> {
  const [majors, areas] = await Promise.all([
    api.getEnumMajor<MajorClassGroup[]>(),
    api.getReportAreas<FilterOption[]>(),
  ]);
  // Both answers must succeed, or both are asked for again: four rounds at most, then empty lists,
  // so the screen works without options.
  if (majors.code === 0 && areas.code === 0) {
    return { majorList: majors.data ?? [], areaList: areas.data ?? [] };
  }
  return attempts > 1 ? initOption(attempts - 1) : NO_OPTIONS;
}

export type ReportQuery = { keyword?: string; univ_id?: string; city?: string };

/** The reports for a word or a university, and the two filters that narrow them. */
export function useReportList({ keyword = '', univ_id = '', city: firstCity }: ReportQuery) {
  // Only the first `city` is taken from the params; later values come through `setCity`.
  const [city, setCity] = useState(firstCity);
  const [classes, setClasses] = useState<ClassFilterChoice>({});
  const options = useLoaded(() => initOption()).value ?? NO_OPTIONS;

  // Whatever the request below sends, apart from the page, has to be in this string, or a change
  // wouldn't count as a new query. The label is left out because it doesn't affect the rows.
  const query = JSON.stringify({ keyword, univ_id, city, classes: classes.ids });
  const list = usePagedList(query, (page) =>
    api.getReportIndex<Answer>(city, classes.ids, page, keyword, univ_id),
  );

  // Asks for the first page and reads only its total; the rows are ignored.
  const queryReportCount = useCallback(
    (areaIds?: string, classIds?: string) =>
      readCount(
        api.getReportIndex<Answer>(areaIds, classIds, 1, keyword, univ_id, 1),
        (data) => data?.total,
      ),
    [keyword, univ_id],
  );
  // A draft of one filter is counted together with the applied value of the other, so the number
  // matches what confirming would show.
  const countClasses = useCallback(
    (ids: string) => queryReportCount(city, ids),
    [queryReportCount, city],
  );
  const countAreas = useCallback(
    (ids: string) => queryReportCount(ids, classes.ids),
    [queryReportCount, classes.ids],
  );

  return {
    ...options,
    query,
    list,
    city,
    setCity,
    areaLabel: appliedLabel('地区', options.areaList, city),
    countAreas,
    classes,
    setClasses,
    countClasses,
  };
}

export type ReportList = ReturnType<typeof useReportList>;

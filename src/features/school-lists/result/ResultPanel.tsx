/*
 * Shows the one panel that belongs to `index`, and turns what is confirmed there into a partial
 * `ListResultFilter` for `onConfirm`. As an observer it draws again when the tab, its schools or
 * the filter change in the search. An index other than 0, 1 or 2 leaves the context without a
 * panel.
 */
import { observer } from 'mobx-react-lite';
import { api } from '#/api/catalogue';
import { readCount } from '#/filters/count/readCount';
import { type PanelKind, PanelKindContext } from '#/filters/frame/PanelKind';
import { SelectMajorMore } from '#/filters/panels/majors/SelectMajorMore';
import { REPORT } from '#/filters/report/reportKind';
import { SelectSchool } from '#/filters/report/SelectSchool';
import { SortSelect } from '#/filters/report/SortSelect';
import type { PanelMemory } from '#/filters/types';
import type { ServerPage } from '#/ui/lists/readPage';
import type { ListResultFilter, SchoolListSearch } from './SchoolListSearch';
import { searchParams } from './searchParams';

/**
 * Id 0 is a real choice: it goes out as `diy_sort_score=0`, while a sort that was not set goes out
 * empty in the list request.
 */
const SORTS = [
  { id: 0, name: '按学校排序' },
  { id: 1, name: '按分数排序' },
];

type Props = {
  search: SchoolListSearch;
  /** Schools, further filters or order. */
  index: number;
  previous: PanelMemory;
  onConfirm: (change: ListResultFilter) => void;
};

/** The open filter panel. Its number is the total of the list's own search, asked for one row. */
export const ResultPanel = observer(function ResultPanel({
  search,
  index,
  previous,
  onConfirm,
}: Props) {
  // `groups[from]` is missing until the schools of the tab have come; the panel gets an empty list
  // till then.
  const { query, filter, groups, from, list } = search;
  const kind: PanelKind = {
    ...REPORT,
    followsTotal: true,
    // The panel's changes are laid over the query and win: with `lang` 1 in the query and 2 in the
    // changes, the count is asked for 2. The query brings `from` along, so the number is that of
    // the open tab.
    countSource: () => (_, changes) =>
      readCount(
        api.searchUnivListClient<ServerPage<unknown>>(
          searchParams('count', { ...query, ...changes }),
        ),
        ({ total }) => total ?? 0,
      ),
  };
  const counting = { query, count: list.total, typeName: '专业' };

  return (
    <PanelKindContext value={kind}>
      {index === 0 && (
        <SelectSchool
          {...counting}
          showsCounts
          ids={filter.univ_col_ids}
          list={groups[from] ?? []}
          onClick={(univ_col_ids, label) =>
            onConfirm({ univ_col_ids, schoolName: univ_col_ids ? label : '' })
          }
        />
      )}
      {index === 1 && <SelectMajorMore {...counting} previous={previous} onConfirm={onConfirm} />}
      {index === 2 && (
        <SortSelect
          sort={filter.sort}
          sortList={SORTS}
          onConfirm={(sort, orderName) => onConfirm({ sort, orderName })}
        />
      )}
    </PanelKindContext>
  );
});

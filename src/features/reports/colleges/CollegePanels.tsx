/*
 * Chooses the panel for the filter title that is open and turns its answer into filter fields. It
 * keeps no state: each panel starts from the confirmed filters and hands back only the fields it
 * owns, which the caller merges.
 */
import { ChipGrid } from '#/filters/panels/ticks/ChipGrid';
import { SelectRank } from '#/filters/panels/ticks/SelectRank';
import { TickList } from '#/filters/panels/ticks/TickList';
import { type CollegeFilters, type CollegeOptions, rankGroups } from './collegeFilters';

type Props = {
  tab: number;
  options: CollegeOptions;
  filters: CollegeFilters;
  onConfirm: (change: Partial<CollegeFilters>) => void;
};

export function CollegePanels({ tab, options, filters, onConfirm }: Props) {
  if (tab === 0) {
    return (
      <ChipGrid
        height={290}
        options={options.provinces ?? []}
        ids={filters.province_code}
        onConfirm={(province_code) => onConfirm({ province_code })}
      />
    );
  }
  if (tab === 1) {
    return (
      <TickList
        options={options.features ?? []}
        ids={filters.features}
        onConfirm={(features) => onConfirm({ features })}
      />
    );
  }
  // Any tab other than 0 and 1 ends here. The panel counts its groups from 0 and the filters from
  // 1: group 1 is stored as `brand_id` 2 and opens again as group 1, while an unset brand opens
  // group 0.
  return (
    <SelectRank
      rankList={rankGroups(options)}
      ids={filters.tops}
      index={filters.brand_id === 2 ? 1 : 0}
      onConfirm={({ index, ids, label }) =>
        onConfirm({ tops: ids, brand_id: index === 0 ? 1 : 2, rankName: label })
      }
    />
  );
}

/*
 * Runs the region and duration filters of the report and hands the screen a scroll handler, the
 * buttons and the dropdown, which is null while closed. The chosen values live in `budget`; the
 * hook itself keeps only which filter is open, which country is being browsed and where the page
 * is scrolled to. Taps are recorded here as well as passed on to `budget`.
 */
import { useRef, useState } from 'react';
import { ClickTypes } from '#/api/analytics';
import type { PostRecord } from '#/ui/detail/PostRecord';
import type { ExpenseCity, ExpenseCountry } from '../records';
import { type Budget, DURATIONS } from './Budget';
import { FilterButton } from './FilterButton';
import { FilterDropdown } from './FilterDropdown';

type Filter = 'region' | 'duration';

/** The two buttons of the budget card and what drops down from them. For an observer. */
export function useReportFilters(budget: Budget, record: PostRecord) {
  const [open, setOpen] = useState<Filter | null>(null);
  const [browsed, setBrowsing] = useState<ExpenseCountry>();
  // Until another country is tapped, the panel shows the cities of the chosen one. Each toggle
  // clears `browsed`, so an abandoned look around does not come back.
  const browsing = browsed ?? budget.country;
  /** The page is drawn anew for a scroll only while something hangs from it. */
  const offset = useRef(0);
  const [hangsAt, setHangsAt] = useState(0);

  const hasFailed = budget.regionsStatus === 'error';
  const closeDropdown = () => setOpen(null);
  const toggle = (filter: Filter, button_id: number, module_name: string) => {
    setBrowsing(undefined);
    // Opening or closing the region filter after a failed load also tries the load again.
    if (filter === 'region' && hasFailed) void budget.getRegions();
    // While closed, onScroll writes only the ref, so the state has to catch up here or the panel
    // would hang at an old place.
    setHangsAt(offset.current);
    setOpen(open === filter ? null : filter);
    record({ button_id, module_name });
  };
  const pickPlace = (country: ExpenseCountry, city?: ExpenseCity) => {
    closeDropdown();
    void budget.pickPlace(country, city);
    record({
      button_id: ClickTypes.FilterRegion,
      module_name: `选择${(city ?? country).name ?? ''}`,
    });
  };

  // `isCurrent` compares objects, not ids: `budget.country` has to be the very object from
  // `budget.regions` for its row to be marked.
  const countries = budget.regions.map((country) => ({
    key: country.id,
    name: country.name,
    isCurrent: country === browsing,
    // A country with cities only fills the second column and leaves the dropdown open; one without
    // is picked at once.
    onPress: () => (country.children?.length ? setBrowsing(country) : pickPlace(country)),
  }));
  const cities = browsing?.children?.map((city) => ({
    key: city.id,
    name: city.name,
    isCurrent: city === budget.city,
    onPress: () => pickPlace(browsing, city),
  }));
  const durations = DURATIONS.map((years) => ({
    key: years,
    name: `${years}年`,
    isCurrent: years === budget.years,
    onPress: () => {
      closeDropdown();
      void budget.pickYears(years);
    },
  }));
  const noRegions = {
    key: 'none',
    name: hasFailed ? '加载失败，点击重试' : '正在加载...',
    isCurrent: false,
    // Retries after a failure; while the regions are still loading, a tap does nothing.
    onPress: () => hasFailed && void budget.getRegions(),
  };
  const panels = {
    region: {
      right: 98,
      columns:
        budget.regionsStatus === 'success'
          ? [
              { width: 60, options: countries },
              { width: 80, options: cities ?? [] },
            ]
          : [{ width: 60, options: [noRegions] }],
    },
    duration: { right: 47, columns: [{ width: 44, options: durations }] },
  };

  return {
    onScroll: (y: number) => {
      offset.current = y;
      if (open) setHangsAt(y);
    },
    buttons: (
      <>
        <FilterButton
          label={budget.regionLabel}
          isOpen={open === 'region'}
          onPress={() => toggle('region', ClickTypes.FilterRegion, '点击国家地区筛选框')}
        />
        <FilterButton
          label={budget.durationLabel}
          isOpen={open === 'duration'}
          onPress={() => toggle('duration', ClickTypes.FilterDuration, '点击教育年限筛选框')}
        />
      </>
    ),
    dropdown: open && (
      <FilterDropdown {...panels[open]} scrollOffset={hangsAt} onClose={closeDropdown} />
    ),
  };
}

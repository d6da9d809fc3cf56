type FilterBar = { currentTab: number; show: boolean };

/**
 * A filter bar after a tap on one of its titles: the title of the open panel closes it, another one brings its
 * own panel into the open layer.
 */
export const tapTitle = (
  { currentTab, show }: FilterBar,
  wantOpen: boolean,
  index: number,
): FilterBar => ({ currentTab: index, show: wantOpen || (show && index !== currentTab) });

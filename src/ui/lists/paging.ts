import type { ScrollViewProps, ViewStyle } from 'react-native';

type Paging = { scroller: ScrollViewProps; page?: ViewStyle };

/** What makes a scroller rest at whole pages. */
export const paging = (swipe: boolean): Paging => ({
  scroller: { pagingEnabled: true, scrollEnabled: swipe },
});

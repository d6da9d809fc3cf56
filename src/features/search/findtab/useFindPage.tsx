/*
 * Joins the store's list and query of one kind with the filter host, the scroll tracking and the
 * analytics, and returns the props a page needs. A confirmed filter goes from the host to the
 * store after the list has jumped to its starting offset. An open menu stops the list from
 * scrolling and is reported to the screen. A tapped row is recorded before its page opens.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { UnivItemSkeleton } from '#/cards/schools/UnivItemSkeleton';
import { PD_14 } from '#/core/device/layout';
import { useFilterHost } from '#/filters/host/useFilterHost';
import type { PanelMemory } from '#/filters/types';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { EmptyView } from '#/ui/loading/EmptyView';
import type { IndexV2Store } from '../store/IndexV2Store';
import { KINDS, type ListKind } from '../store/listKinds';
import { type Analytics, useBrowseProgress } from '../useBrowseProgress';

/** What the screen hands to each of its pages. */
export type FindPageProps = {
  store: IndexV2Store;
  analytics: Analytics;
  previous: PanelMemory;
  isCurrent: boolean;
  onOffset: (y: number) => void;
  /** While a menu is open the pages can't be turned. */
  onMenu: (isOpen: boolean) => void;
};

/**
 * Taken from the hook itself, so the options here follow any change to its parameters.
 */
type HostOptions = Parameters<typeof useFilterHost>[0];

type Options = Pick<HostOptions, 'kind' | 'delay' | 'countFields'> & {
  /**
   * Runs before the tap on a filter title is recorded; the school page uses it to scroll its bar
   * up.
   */
  onTitlePress?: () => void;
  /** Where the list stands when it begins anew under another filter. */
  top?: number;
  /** Goes on to every row's page. */
  t?: string;
};

/**
 * Made once for all pages. The negative margin undoes the side padding of the rows.
 */
const SKELETONS = (
  <View style={{ marginHorizontal: -PD_14 }}>
    {Array.from({ length: 10 }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
      <UnivItemSkeleton key={place} />
    ))}
  </View>
);

const CLEAR = { backgroundColor: 'transparent' };

/** What the three pages have in common: `<PagedList {...listProps} />` under the filters of `host`. */
export function useFindPage<Kind extends ListKind>(
  kind: Kind,
  { store, analytics, previous, isCurrent, onOffset, onMenu }: FindPageProps,
  { onTitlePress, top = 0, t, ...filters }: Options,
) {
  // What differs between the kinds comes from this table: the word in the empty text, the key of a
  // row, the click type and the route of the detail page.
  const { word, idOf, click, route } = KINDS[kind];
  const post = analytics.postAnalyticsData;
  const list = store.lists[kind];
  const { scrolling, scrollTo } = useBrowseProgress(analytics, onOffset);

  const host = useFilterHost({
    ...filters,
    query: store.queries[kind],
    count: list.total,
    previous,
    onTitlePress(title) {
      onTitlePress?.();
      post({ button_id: ClickTypes.SearchList, module_name: title });
    },
    onConfirm(query) {
      // The jump comes before the new query, without animation, so that the new results begin at
      // `top` and not at the old offset.
      scrollTo({ y: top, animated: false });
      store.confirm(kind, query);
    },
  });
  const { isOpen, close } = host;
  // Does nothing when the page becomes current, but hands back `close` as the cleanup. It
  // therefore runs when the page is turned away or unmounted, and no menu stays open out of sight.
  useEffect(() => (isCurrent ? close : undefined), [isCurrent, close]);
  useEffect(() => {
    if (!isOpen) return;
    onMenu(true);
    // As a cleanup this also runs if the page is unmounted with an open menu, so the screen isn't
    // left unable to turn its pages.
    return () => onMenu(false);
  }, [isOpen, onMenu]);

  // Keeps its identity while the kind and `t` stay the same and `post` is stable, so rows can be
  // given the same handler on each render.
  const openRow = useCallback(
    (id: Id) => {
      post({ button_id: click, related_id: id });
      newRouteTo(addressTo(route, { id, t }));
    },
    [post, click, route, t],
  );

  return {
    host,
    scrollTo,
    openRow,
    listProps: {
      ...scrolling,
      list,
      keyOf: idOf,
      scrollEnabled: !isOpen,
      onEndReachedThreshold: 0.5,
      overScrollMode: 'never' as const,
      loading: SKELETONS,
      empty: <EmptyView title={`暂无相关${word}`} style={CLEAR} />,
      foot: CLEAR,
    },
  };
}

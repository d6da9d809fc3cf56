/*
 * Two screens, the full collection and a single group, share one list that differs only in the
 * shelf it is given. The shelf supplies the tabs, loads the pages, and is passed on to sharing and
 * removal. The chosen type picks what is loaded, and pressing the tab that is already chosen
 * reloads instead.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { useUserStore } from '#/core/state/useStores';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { PagedList } from '#/ui/lists/PagedList';
import { TabStrip } from '#/ui/lists/TabStrip';
import { useOneOpenRow } from '#/ui/lists/useOneOpenRow';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useLoaded } from '#/ui/page/useLoaded';
import { useVisit } from '#/ui/page/useVisit';
import { colors } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { ALL, type CollectItem } from './CollectItem';
import { FavouriteRow } from './FavouriteRow';
import { allFavourites, favouritesGroup, type Shelf } from './shelves';
import { useRemoval } from './useRemoval';
import { useShareOne } from './useShareOne';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** The group's id. */
    collectiondetail: { id?: Id };
  }
}

const TITLE = '收藏列表';
const PAGE = PageNames.CollectList;

/**
 * Ids are unique only within a type: a school 9 and a major 9 become '1 9' and '2 9'.
 */
const keyOf = ({ type, cid }: CollectItem) => `${type} ${cid}`;

/** Everything that the student follows or has collected. */
export const CollectList = observer(function CollectList() {
  // The student's id is the key, so a change of account mounts a new list and drops the old one's
  // tab and items.
  return <Favourites key={useUserStore().info?.id_guest} shelf={allFavourites} />;
});

/** One group of favourites. */
export const CollectDetail = observer(function CollectDetail({
  route: {
    params: { id },
  },
}: ScreenProps<'collectiondetail'>) {
  const student = useUserStore().info?.id_guest;
  // Keeps one shelf for as long as the id is the same. Without an id the result is falsy and the
  // error page is shown.
  const shelf = useMemo(() => id && favouritesGroup(id), [id]);
  if (!shelf) return <Page title={TITLE} status="error" />;
  return <Favourites key={`${student} ${id}`} shelf={shelf} />;
});

function useTabs({ tabs }: Shelf) {
  // Runs even when the tabs are a ready array, because a hook can't be called conditionally.
  const { value, status, reload } = useLoaded(async () => (Array.isArray(tabs) ? tabs : tabs()));
  // Ready tabs are there from the first render; those to be loaded are missing until they arrive,
  // and meanwhile the strip shows ALL alone.
  const types = Array.isArray(tabs) ? tabs : (value ?? []);
  // Ids are made numbers because the chosen type is compared with `===`, where '3' would not match
  // 3.
  return {
    tabs: [ALL, ...types].map(({ type, type_name }) => ({ id: Number(type), name: type_name })),
    retry: () => status === 'error' && void reload(),
  };
}

function Favourites({ shelf }: { shelf: Shelf }) {
  const { tabs, retry } = useTabs(shelf);
  const [type, setType] = useState(ALL.type);
  const list = usePagedList<CollectItem>(type, (page) => shelf.load(type, page));
  // One reload serves both: it asks again for tabs that failed and gives the list's own result to
  // the caller.
  const reload = () => {
    retry();
    return list.reload();
  };
  const { shareOne, composer } = useShareOne(shelf);
  const { remove, alerts } = useRemoval(shelf, list);

  useVisit(PAGE, { f_related_id: shelf.record.f_related_id });

  // FavouriteRow is memoised, so its handlers go through useLasting rather than being passed as
  // fresh functions.
  const actions = {
    onShare: useLasting(shareOne),
    onRemove: useLasting(remove),
    onSwipe: useOneOpenRow(),
  };

  // ALL comes first, so index 0 means the mixed tab, where the cards name their type. A type that
  // isn't among the tabs gives -1.
  const activeIndex = tabs.findIndex(({ id }) => id === type);
  return (
    <Page header={<HeaderV2 title={TITLE} pageInfo={{ page: PAGE }} />}>
      <View style={styles.tabs}>
        <TabStrip
          tabsList={tabs}
          selected={type}
          onPress={(id) => (id === type ? void reload() : setType(Number(id)))}
          style={styles.tab}
        />
      </View>
      <PagedList
        list={{ ...list, reload }}
        keyOf={keyOf}
        renderItem={({ item }) => (
          <FavouriteRow item={item} place={shelf.place} activeIndex={activeIndex} {...actions} />
        )}
        loading={<View />}
        empty={<EmptyView title="还没有收藏内容" />}
        failureTop={140}
        bounces={false}
      />
      <BottomSafeSpacer />
      {alerts}
      {composer}
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: {
    marginHorizontal: -12,
    paddingBottom: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  tab: { paddingTop: 10, paddingHorizontal: 6, fontSize: 15 },
});

/*
 * Draws one library page from a `kind` that stays fixed and a `filter` that the caller owns. The
 * header, the search box and the filter panels all report through `onFilter`; the caller then
 * passes down a new filter and new rows, and a changed filter sends the scroll back. The header's
 * `scrollY` drives the fading ground and the upper edge of the gate, so both follow the list. A
 * tap on a card records the click and then pushes the detail route.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, HEIGHT, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import type { RouteName } from '#/navigation/routes';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { PagedList } from '#/ui/lists/PagedList';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { EmptyView } from '#/ui/loading/EmptyView';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { LibraryHeader } from '#/ui/scroll/LibraryHeader';
import { libraryHeaderAt } from '#/ui/scroll/libraryHeaderAt';
import { useLibraryHeader } from '#/ui/scroll/useLibraryHeader';
import { useLibraryTabs } from '#/ui/scroll/useLibraryTabs';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { cardStyles } from './libraryLook';
import { useLibrarySearch } from './useLibrarySearch';

/** All that is fixed about one library. */
export type LibraryKind<Row> = {
  page: number;
  title: string;
  /** Names its pictures on the content host. */
  pictures: string;
  placeholder: string;
  share: { shareTitle: string; shareText: string; path: string };
  /**
   * Must differ for each row in the list, since it serves as the list's key.
   */
  keyOf: (row: Row) => Id;
  /** Where a card leads, and the click that records it. */
  detail: { route: RouteName; click: number; paramsOf: (row: Row) => { id: Id } };
};

/**
 * The title is also the React key of the tab, so two menus of one library can't share it.
 */
export type LibraryMenu<Filter> = {
  title: string;
  /** What is chosen. */
  name: string;
  /** `apply` takes the choice and closes the panel. */
  panel: (apply: (fields: Partial<Filter>) => void) => ReactNode;
};

type Props<Row, Filter> = {
  kind: LibraryKind<Row>;
  /** Another one brings the list back to its top. */
  filter: Filter;
  onFilter: (fields: Partial<Filter> | { keyword: string }) => void;
  menus: LibraryMenu<Filter>[];
  list: Omit<PagedRows<Row>, 'edit'>;
  renderCard: (row: Row) => ReactNode;
  /** Lies over the list, under the header and its panels. */
  gate?: ReactNode;
};

/**
 * The header and both animated styles below work from this same object; with differing sizes the
 * gate would no longer meet the filter bar.
 */
const SIZES = { filterHeight: adaptW(44), filterGap: adaptW(12), end: 72 };

/** A list of cards under a header that shrinks, with a search box and a bar of filters. */
export const Library = observer(function Library<Row, Filter>({
  kind,
  filter,
  onFilter,
  menus,
  list,
  renderCard,
  gate,
}: Props<Row, Filter>) {
  const { page, pictures, detail } = kind;
  const record = useVisit(page);
  const navigation = useNavigation();
  const goBack = useGoBack();
  const header = useLibraryHeader(SIZES);
  const tabs = useLibraryTabs(header);
  const search = useLibrarySearch(header, (keyword) => onFilter({ keyword }));
  // Hands on only the changed fields, so the caller has to merge them into its filter.
  const apply = (fields: Partial<Filter>) => {
    onFilter(fields);
    tabs.close();
  };

  // Compared as text, because the caller may build a new object with the same content, which must
  // not move the list.
  const question = JSON.stringify(filter);
  // Starts with the first question, so the effect does nothing on mount and resets only on a real
  // change.
  const shownQuestion = useRef(question);
  // An effect event calls the latest `resetScroll` without becoming a dependency, so the effect
  // runs for a new question alone.
  const resetScroll = useEffectEvent(header.resetScroll);
  useEffect(() => {
    if (shownQuestion.current !== question) resetScroll();
    shownQuestion.current = question;
  }, [question]);

  const { scrollY } = header;
  // The picture goes as the header's own ground comes: a `groundOpacity` of 0.25 leaves it at
  // 0.75.
  const fade = useAnimatedStyle(() => ({
    opacity: 1 - libraryHeaderAt(scrollY.get(), SIZES).groundOpacity,
  }));
  // The lower edge of the filter bar, wherever the scrolling has moved it, so that the gate leaves
  // the tabs in reach.
  const belowFilters = useAnimatedStyle(() => ({
    top: libraryHeaderAt(scrollY.get(), SIZES).filterTop + SIZES.filterHeight,
  }));

  const open = usePressGuard(
    (row: Row) => {
      // The click records only the id, while the route gets everything that `paramsOf` returns.
      const params = detail.paramsOf(row);
      record(detail.click, { related_id: params.id });
      navigation.dispatch(StackActions.push(detail.route, params));
    },
    600,
    'run',
  );
  const share = () => {
    // `path` is taken out because the share menu wants a whole link, made of the prefix and the
    // path.
    const { path, ...texts } = kind.share;
    const shareIcon = contentUrl('orv-app/share-logo.png');
    record(ClickTypes.ShareRt);
    stores.appStore.showShareMenu(
      { ...texts, shareIcon, shareLink: ShareUrlPrefix() + path },
      { page },
    );
  };

  // The tabs share the width equally: five menus get a fifth each of what `adaptW(28)` leaves.
  const tabLook = {
    fontSize: adaptW(13),
    arrowSize: adaptW(10),
    isActiveWhileOpen: true,
    cell: { width: (WIDTH - adaptW(28)) / menus.length, gap: 2 },
  };

  // The empty view is left out while a gate lies over the list. The Fragment's key remounts the
  // panel when the tab changes; without it, two menus with the same kind of panel would share one
  // instance, and unconfirmed ticks could pass from one to the other.
  return (
    <View style={styles.page}>
      <PagedList
        {...header.list}
        list={list}
        keyOf={kind.keyOf}
        renderItem={({ item, index }) => (
          <Touchable
            activeOpacity={0.8}
            onPress={() => open(item)}
            style={[cardStyles.card, index === 0 && styles.firstCard]}
          >
            {renderCard(item)}
          </Touchable>
        )}
        onEndReachedThreshold={0.5}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        failureTop={120}
        empty={gate ? null : <EmptyView title="没有符合条件的筛选结果" style={styles.empty} />}
        foot={{ backgroundColor: colors.page }}
      />
      <Animated.View style={[styles.ground, { height: header.expandedHeight }, fade]}>
        <CacheImage
          source={{ uri: contentUrl(`orv-mp-taro/new-search/${pictures}/bg.png`) }}
          style={styles.picture}
        />
      </Animated.View>
      {gate && <Animated.View style={[styles.gate, belowFilters]}>{gate}</Animated.View>}
      <LibraryHeader
        header={header}
        title={kind.title}
        titleImage={contentUrl(`orv-mp-taro/new-search/${pictures}-title.png`)}
        hasNews={Boolean(stores.userStore.new_badge)}
        onBack={goBack}
        onShare={share}
        onMore={() => stores.appStore.openTopMenu(true, { page })}
        search={{ ...search, placeholder: kind.placeholder }}
      >
        <View style={styles.tabs}>
          {menus.map(({ title, name }, index) => (
            <FilterTab key={title} {...tabs.tab(index)} title={title} name={name} look={tabLook} />
          ))}
        </View>
      </LibraryHeader>
      <DropDownMenu
        {...tabs.dropDown}
        maskStyle={[tabs.dropDown.maskStyle, styles.mask]}
        styles={styles.panel}
      >
        <Fragment key={tabs.current}>{menus[tabs.current]?.panel(apply)}</Fragment>
      </DropDownMenu>
    </View>
  );
});

const across = { position: 'absolute', left: 0, right: 0 } as const;

/**
 * The layers stack by zIndex: ground 1, gate 102, mask 119, panel 120, so an open panel also
 * covers the gate. The ground lies over the list but takes no touches, which go through to the
 * cards.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  firstCard: { marginTop: 12 },
  empty: { flex: undefined, height: HEIGHT - 300, backgroundColor: colors.page },
  ground: { ...across, top: 0, zIndex: 1, backgroundColor: '#F4FBFF', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  gate: { ...across, bottom: 0, zIndex: 102, backgroundColor: colors.white },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center', alignSelf: 'stretch' },
  mask: { zIndex: 119 },
  panel: { zIndex: 120 },
});

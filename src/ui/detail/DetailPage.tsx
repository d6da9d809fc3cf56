import { useFocusEffect } from '@react-navigation/native';
import {
  type ReactElement,
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { type FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { depthAccessTracker, type usePostAnalysisData } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import type { HeaderActionsProps } from '../header/HeaderActions';
import { HeaderV2 } from '../header/HeaderV2';
import { LongList } from '../lists/LongList';
import { type LoadingStatus, LoadingView } from '../loading/LoadingView';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { FormScrollView } from '../page/FormScrollView';
import { useLoadedRecords } from '../page/useLoadedRecords';
import { paintHints } from '../paintHints';
import { AnchorNav } from '../scroll/AnchorNav';
import { restsNearEnd } from '../scroll/restsNearEnd';
import { type Reading, useSections } from '../scroll/useSections';
import { GuestLoginTips } from './GuestLoginTips';
import { GuideBar } from './GuideBar';
import { SectionContext, type SectionPlace } from './SectionContext';

export type DetailSection = {
  id: number;
  /** Of its tab. A section without one counts to the one before it. */
  name?: string;
  /** `condition && <View />`: without a view there is neither section nor tab. */
  view: ReactElement | false | null | undefined | '' | 0;
  /** Some of it may lie over other sections. */
  hangsOut?: boolean;
};

/** What goes on below the last section, page by page. */
export type DetailRows = {
  keys: readonly string[];
  render: (index: number) => ReactElement | null;
  footer: ReactElement | null;
  more: () => void;
};

type Props = {
  /** What the page shows, as the records of new students name it, and its id. */
  kind: Parameters<typeof depthAccessTracker.trackAccess>[0];
  id: Id;
  /** In the records; the guide bar names the page as its route does. */
  page: number;
  routePage?: number;
  analytics: ReturnType<typeof usePostAnalysisData>;
  status: LoadingStatus;
  onRefresh: () => void;
  /** Memoise them: a screen is drawn anew by every page of rows, and would take all sections along. */
  sections: readonly DetailSection[];
  rows?: DetailRows;
  /** Shows once the page is scrolled. */
  title?: string | null;
  /** The header's buttons. */
  actions: HeaderActionsProps;
  /** The page begins with pictures, over which the header's icons are light. */
  isOverMedia?: boolean;
  foot?: ReactNode;
  /** Lies over the scroller and under the foot. */
  overlay?: ReactNode;
  /** Layers, and what is drawn out of sight. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  scrolling?: { title?: { on: number; off: number }; pause?: number; endBands?: boolean };
  /** The id of the section to which the page goes by itself. */
  openAt?: number;
  /** A tab's tap is recorded. */
  recordsTabs?: boolean;
  /** The student has touched or scrolled the page. */
  onInteract?: () => void;
};

const NEAR_END = 60;
const ABOVE_FOOT = 76;
/** Less than this is no scrolling yet. */
const TREMBLE = 8;

/** The frame of the pages of a university, a programme and a case. Give its screen the id as `key`. */
export function DetailPage({
  kind,
  id,
  page,
  routePage = page,
  analytics,
  status,
  onRefresh,
  sections,
  rows,
  title,
  actions,
  isOverMedia = false,
  foot,
  overlay,
  children,
  style,
  scrolling,
  openAt,
  recordsTabs = false,
  onInteract,
}: Props) {
  const recordOpening = useLoadedRecords(analytics);
  useFocusEffect(useCallback(() => void depthAccessTracker.trackAccess(kind, id), [kind, id]));

  const shown = sections.filter(({ view }) => view);
  const named = shown.flatMap(({ id, name }) => (name ? [{ id, name }] : []));
  const [listeners] = useState(() => new Set<(offset: number) => void>());

  const onRead = (reading: Reading<number>) => {
    const { section, offset, contentHeight, progress } = reading;
    const name = named.find((one) => one.id === section)?.name;
    analytics.setCurrentRef({
      scroll_top: offset,
      content_height: contentHeight,
      browse_progress: progress,
      ...(name && { module_name: name }),
    });
    for (const listener of listeners) listener(offset);
    if (Math.abs(offset) > TREMBLE) onInteract?.();
    if (restsNearEnd(reading, NEAR_END)) rows?.more();
  };
  const scroll = useSections<(typeof named)[number], FlatList>({
    ...scrolling,
    sections: named,
    onRead,
  });
  const { scrollY, showTitle, tabs } = scroll;

  const jumpAtOpening = useEffectEvent(() => scroll.jumpWhenThere(openAt ?? null));
  useEffect(() => jumpAtOpening(), []);

  const [placeOf] = useState(() => {
    const made = new Map<number, SectionPlace>();
    const onRest: SectionPlace['onRest'] = (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    };
    // The same object for a section's whole life, so that scrolling draws no section anew.
    return (section: number) => {
      const top = () => scroll.topOf(section) ?? 0;
      const show = () => scroll.show(section);
      const place = made.get(section) ?? { top, show, onRest };
      made.set(section, place);
      return place;
    };
  });

  const onTab = (index: number) => {
    scroll.jump(index);
    if (recordsTabs) analytics.postAnalyticsData({ module_name: tabs[index]?.name });
  };
  const onTouch = () => {
    scroll.jumpWhenThere(null);
    onInteract?.();
  };

  const isLoaded = status === 'success';
  return (
    <View style={[styles.page, style]}>
      {isLoaded ? (
        <HeaderV2
          {...actions}
          withSearch
          left
          title={showTitle ? (title ?? '') : ''}
          black={!isOverMedia}
          scrollY={scrollY}
          pageInfo={{ page, f_related_id: id }}
          style={styles.header}
        />
      ) : (
        <HeaderV2 hiddenRight black scrollY={scrollY} style={styles.header} />
      )}
      {showTitle && <AnchorNav list={tabs} currentIndex={scroll.currentIndex} onPress={onTab} />}
      <LoadingView loadingStatus={status} onRefresh={() => onRefresh()}>
        <LongList
          {...scroll.page}
          data={rows?.keys ?? NO_ROWS}
          keyExtractor={(key) => key}
          renderItem={({ index }) => rows?.render(index) ?? null}
          ListHeaderComponent={
            <View>
              {shown.map((section) => (
                <View
                  key={section.id}
                  {...scroll.place(section.id)}
                  style={section.hangsOut ? styles.above : paintHints.apart}
                >
                  <SectionContext value={placeOf(section.id)}>{section.view}</SectionContext>
                </View>
              ))}
            </View>
          }
          ListHeaderComponentStyle={styles.above}
          ListFooterComponent={rows?.footer ?? undefined}
          initialNumToRender={3}
          maxToRenderPerBatch={6}
          windowSize={5}
          // On Android it would cut off what hangs out of a section, and take videos off the screen.
          removeClippedSubviews={false}
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={(props) => <FormScrollView {...props} />}
          showsVerticalScrollIndicator={false}
          onLayout={recordOpening}
          onTouchStart={onTouch}
          style={styles.scroller}
        />
        <GuestLoginTips bottom={ABOVE_FOOT} />
        <GuideBar scrollY={scrollY} pageInfo={{ page: routePage, f_related_id: id }} />
      </LoadingView>
      {overlay}
      {foot || <BottomSafeSpacer backgroundColor="transparent" />}
      {children}
    </View>
  );
}

const NO_ROWS: readonly string[] = [];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F7F7F7' },
  header: { position: 'absolute' },
  scroller: { flex: 1 },
  above: { zIndex: 1 },
});

/*
 * Drops a sheet over a detail page with quick entries and a strip of tiles, which shows either the
 * browsing history or items near the one on show. The page owns the visibility and both lists; the
 * sheet keeps just the chosen list and whether it is already leaving for the full history. Each
 * way on closes the sheet through the page's callback and then navigates. The full history opens
 * by a tap on the last tile or by pulling the strip well past its end.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { type AnalyticsEvent, ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT_STATUSBAR, PD_14, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { FocusAwareStatusBar } from '../header/FocusAwareStatusBar';
import { ChevronRight } from '../icons';
import { Layer } from '../layers/Layer';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';
import { QuickEntries } from './QuickEntries';
import { type QuickRow, QuickTile } from './QuickTile';

/**
 * What the page hands through to the sheet unchanged; CommonMore itself needs no more than the
 * visibility and its callback.
 */
type SheetProps = {
  postAnalyticsData: (click: Partial<AnalyticsEvent>) => void;
  /** What the page shows: 1 a university, 2 a programme, 3 a case. */
  tab: 1 | 2 | 3;
  /**
   * Of the item on show. It goes with the record of opening the full history, while a tapped tile
   * is recorded with its own id.
   */
  id: Id;
  historyDatas: readonly QuickRow[];
  nearDatas: readonly QuickRow[];
};

type Props = SheetProps & { visible: boolean; onpenMore: (isOpen: boolean) => void };

/**
 * Words, click type and route for each `tab`. A new kind of page needs an entry here, a wider
 * `tab` type and a look at the places that test for 3.
 */
const KINDS = {
  1: { noun: '学校', near: '相近排名', click: ClickTypes.UnivDetail, route: 'univ' },
  2: { noun: '专业', near: '相关推荐', click: ClickTypes.MajorDetail, route: 'major' },
  3: { noun: '案例', near: '相关推荐', click: ClickTypes.CaseDetail, route: 'case' },
} as const;

/** So far past its end the strip is pulled on purpose. */
const PULL = 80;

/**
 * The menu that drops from the top of a detail page: quick entries, and what was seen before or is close to
 * the item on show. Its page holds the lock.
 */
export function CommonMore({ visible, onpenMore, ...sheet }: Props) {
  // Merely asks the page to close. The layer stays open until the page passes `visible` as false.
  const close = () => onpenMore(false);
  return (
    <Layer isOpen={visible} motion="drop" onBackdrop={close} onBack={close}>
      <Sheet {...sheet} onClose={close} />
    </Layer>
  );
}

/** It is made anew for every opening, and so starts with the list that suits the student. */
function Sheet({
  postAnalyticsData,
  tab,
  id,
  historyDatas,
  nearDatas,
  onClose,
}: SheetProps & { onClose: () => void }) {
  const isStudent = Boolean(stores.userStore.info?.token);
  // Read as the starting value only. Guests start with the near list and get no history label, so
  // for them `isHistory` stays false and the history is out of reach.
  const [isHistory, setHistory] = useState(isStudent);
  const isLeaving = useRef(false);
  const { noun, near, click, route } = KINDS[tab];
  const rows = isHistory ? historyDatas : nearDatas;

  // The list is read from `isHistory`, so the record tells from which of the two the student went
  // on.
  const openRow = (row: QuickRow) => {
    const module_name = isHistory ? '历史浏览' : '相似院校';
    onClose();
    postAnalyticsData({ button_id: click, related_id: row.id, module_name });
    newRouteTo(addressTo(route, { id: row.id }));
  };

  // The flag is set before anything else, because scroll events may still arrive while the sheet
  // is on its way out. It is never reset: the next opening brings a new sheet with a new flag.
  const openHistory = () => {
    isLeaving.current = true;
    onClose();
    newRouteTo(addressTo('browsingHistory', { type: tab }));
    postAnalyticsData({ button_id: ClickTypes.LookMore, related_id: id, module_name: '查看更多' });
  };

  // Runs many times during one pull, so the flag has to stop the second and later events from
  // opening the history again. The near list can be pulled as well, but has no full list to lead
  // to.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const end = contentOffset.x + layoutMeasurement.width;
    // With a strip 390 wide over 900 of content, the end is reached at offset 510 and the pull
    // counts from 590. The test for zero covers short lists: 200 of content in the same strip
    // gives 390 >= 280 while nothing has moved.
    const isPulled = contentOffset.x !== 0 && end >= contentSize.width + PULL;
    if (isHistory && isPulled && !isLeaving.current) openHistory();
  };

  // The key gives each list a scroll view of its own, so a switch starts at the first tile instead
  // of at the other list's offset. The throttle of 16 asks for an event about every frame, without
  // which a short pull could slip through. The tile for the full history belongs to the strip, so
  // an empty history shows just the picture and its text.
  return (
    <View style={styles.sheet}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <QuickEntries onClose={onClose} record={postAnalyticsData} />
      <View style={styles.switch}>
        {isStudent && (
          <Label text="浏览历史" isChosen={isHistory} onPress={() => setHistory(true)} />
        )}
        <Label text={near} isChosen={!isHistory} onPress={() => setHistory(false)} />
      </View>
      {rows.length === 0 ? (
        <View style={[styles.empty, tab === 3 && styles.low]}>
          <CacheImage
            source={{ uri: contentUrl('/harmony/empty_new.png') }}
            style={styles.emptyPicture}
            resizeMode="contain"
          />
          <Text style={styles.emptyText}>
            {isHistory ? `暂无最近浏览${noun}记录` : `暂无${noun}相近排名`}
          </Text>
        </View>
      ) : (
        <ScrollView
          key={String(isHistory)}
          horizontal
          showsHorizontalScrollIndicator={false}
          onScroll={onScroll}
          scrollEventThrottle={16}
          style={styles.strip}
          contentContainerStyle={styles.tiles}
        >
          {rows.map((row) => (
            <QuickTile
              key={row.id}
              row={row}
              isCase={tab === 3}
              rank={rankOf(row, isHistory)}
              onPress={() => openRow(row)}
            />
          ))}
          {isHistory && (
            <Touchable onPress={openHistory} style={styles.all}>
              <View style={styles.allIcon}>
                <ChevronRight size={16} color={colors.brand} />
              </View>
              <Text style={styles.allText}>查看全部</Text>
            </Touchable>
          )}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The history shows the QS rank, the near list the rank it was sorted by. A `qs` of 12 gives
 * "QS：第12名"; a `sort` of 5 without a `sort_name` gives "第5名". A rank that isn't set gives an empty
 * text.
 */
function rankOf({ qs, sort, sort_name }: QuickRow, isHistory: boolean): string {
  if (isHistory) return isSet(qs) ? `QS：第${qs}名` : '';
  return isSet(sort) ? `${sort_name ?? ''}第${sort}名` : '';
}

type LabelProps = { text: string; isChosen: boolean; onPress: () => void };

/**
 * The label's height is fixed at 32 and the chosen one fills 26 of it, 20 of text and 6 of
 * underline with its margin, so switching doesn't shift the strip below.
 */
const Label = ({ text, isChosen, onPress }: LabelProps) => (
  <Touchable role="tab" aria-selected={isChosen} onPress={onPress} style={styles.label}>
    <Text style={[styles.labelText, isChosen && styles.chosen]}>{text}</Text>
    {isChosen && (
      <LinearGradient
        colors={[colors.brand, '#2372FF00']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.underline}
      />
    )}
  </Touchable>
);

/**
 * The strip's negative margin cancels the sheet's padding, which lets tiles scroll to the screen's
 * edges; the same amount as content padding lines the first tile up with the labels. If PD_14 is
 * replaced in one place, it has to be replaced in all three. `low` comes after `empty` in the
 * style array and so overrides its height for cases.
 */
const styles = StyleSheet.create({
  sheet: {
    width: WIDTH,
    paddingTop: HEIGHT_STATUSBAR,
    paddingHorizontal: PD_14,
    paddingBottom: spaces.l,
    borderBottomLeftRadius: radii.l,
    borderBottomRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  switch: { flexDirection: 'row', gap: spaces.xl, marginTop: spaces.l, marginBottom: spaces.s },
  label: { height: 32 },
  labelText: { fontSize: 14, lineHeight: 20, color: colors.text },
  chosen: { fontWeight: '500', color: colors.title },
  underline: { width: 24, height: 3, marginTop: 3, borderRadius: 2 },
  strip: { marginHorizontal: -PD_14 },
  tiles: { gap: spaces.s, paddingHorizontal: PD_14 },
  all: { width: 64, justifyContent: 'center', alignItems: 'center' },
  allIcon: { padding: 6, borderRadius: radii.pill, backgroundColor: colors.brandSoft },
  allText: { marginTop: 6, fontSize: 12, lineHeight: 17, color: colors.text },
  empty: { height: 141, justifyContent: 'center', alignItems: 'center' },
  low: { height: 118 },
  emptyPicture: { width: 100, height: 80 },
  emptyText: { marginTop: spaces.s, fontSize: 12, lineHeight: 17, color: colors.faint },
});

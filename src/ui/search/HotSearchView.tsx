/*
 * Draws what lies under a search bar: a grid of hot words if wanted, then past searches as
 * wrapping chips, with a button that asks before clearing them. Folding is a loop between this
 * view and `useFoldingHistory`: the chips are laid out, the one that begins the third row reports
 * itself through `onHotSmall`, and the hook hands back a shorter list that ends in an arrow. The
 * view holds no state of its own and passes presses on to its callbacks.
 */
import { Image, type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { HotImageSource } from '#/core/addresses/HotImageSource';
import { WIDTH } from '#/core/device/layout';
import { Trash2 } from '../icons';
import { uniqueKeys } from '../lists/uniqueKeys';
import { hidesKeyboard } from '../page/hidesKeyboard';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { ClearHistoryDialog } from './ClearHistoryDialog';
import { FoldArrow } from './FoldArrow';
import type { useFoldingHistory } from './useFoldingHistory';

type History = ReturnType<typeof useFoldingHistory>['view'];

type HotWords<Word> = {
  hotsSearch?: readonly Word[];
  onHotChange?: (word: Word, index: number) => void;
};

/**
 * `HistoryChips` finds the third row by these numbers: rows begin at 0, 36 and 72. Chip height and
 * bottom margin must keep adding up to `ROW`, or a long history never folds.
 */
const CHIP = 26;
const ROW = CHIP + 10;

/** What stands under the bar of the older search screens: hot words, and the history of `useFoldingHistory`. */
export function HotSearchView<Word extends { keyword?: string | null }>({
  hideHot = false,
  hotsSearch,
  onHotChange,
  ...history
}: History & HotWords<Word> & { hideHot?: boolean }) {
  return (
    <>
      <ScrollView {...hidesKeyboard} style={styles.page}>
        {!hideHot && <HotGrid hotsSearch={hotsSearch} onHotChange={onHotChange} />}
        <View style={styles.head}>
          <Text style={styles.title}>搜索历史</Text>
          {history.hotsHistory.length > 0 && (
            <Touchable
              aria-label="清空搜索历史"
              onPress={history.deleteHistory}
              style={styles.clear}
            >
              <Trash2 size={20} strokeWidth={1.5} color={colors.faint} />
            </Touchable>
          )}
        </View>
        <HistoryChips {...history} />
      </ScrollView>
      <ClearHistoryDialog layer={history.clearing} />
    </>
  );
}

/**
 * Without `hotsSearch` the title stands above an empty grid. The first three words get a picture
 * for their rank, the others a number.
 */
function HotGrid<Word extends { keyword?: string | null }>({
  hotsSearch = [],
  onHotChange,
}: HotWords<Word>) {
  const keys = uniqueKeys(hotsSearch.map(({ keyword }) => keyword ?? ''));
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title}>热门搜索</Text>
      </View>
      <View style={styles.wrap}>
        {hotsSearch.map((word, index) => (
          <Touchable
            key={keys[index]}
            onPress={() => onHotChange?.(word, index)}
            style={styles.cell}
          >
            {index < 3 ? (
              <Image source={HotImageSource(index + 1)} style={styles.badge} />
            ) : (
              <Text style={[styles.badge, styles.place]}>{index + 1}</Text>
            )}
            <Text numberOfLines={1} style={styles.word}>
              {word.keyword}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}

/**
 * With `hasUp` the last entry only holds the place of the arrow, and its keyword isn't drawn. A
 * press on the arrow also goes to `onHotHisChange`, so the hook has to tell it from a word.
 */
function HistoryChips({ hotsHistory, hasUp, click, onHotHisChange, onHotSmall }: History) {
  const keys = uniqueKeys(hotsHistory.map(({ keyword }) => keyword));
  return (
    // Browsers don't report a chip that has only moved: another list gets new ones.
    <View key={keys.join('\n')} style={styles.wrap}>
      {hotsHistory.map((entry, index) => {
        const chip = {
          onPress: () => onHotHisChange(entry, index),
          onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
            // Positions count from the wrapping view, so its side margin doesn't matter. Rounding
            // absorbs fractions of a point: x 0.3 and y 71.8 become 0 and 72 and match, while x 90
            // in the same row doesn't.
            const startsThirdRow = Math.floor(layout.x) === 0 && Math.round(layout.y) === 2 * ROW;
            if (startsThirdRow) onHotSmall(entry, index);
          },
        };
        return hasUp && index === hotsHistory.length - 1 ? (
          <FoldArrow key={keys[index]} {...chip} isUnfolded={click} style={styles.inRow} />
        ) : (
          <Touchable key={keys[index]} {...chip} style={[styles.chip, styles.inRow]}>
            <Text numberOfLines={1} style={styles.word}>
              {entry.keyword}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Widths allow for the 15 points on either side. At a `WIDTH` of 375 a row has 345: two cells of
 * 172 fit because the half is rounded down, and the widest chip, 338 with its margin of 7, fills
 * the row exactly.
 */
const styles = StyleSheet.create({
  page: { width: WIDTH, backgroundColor: colors.white },
  head: {
    height: 50,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingLeft: 15,
  },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '500', color: colors.title },
  clear: { width: 44, height: 44, justifyContent: 'center', alignItems: 'center' },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 15 },
  cell: {
    width: Math.floor((WIDTH - 30) / 2),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 18,
    paddingRight: 8,
  },
  badge: { width: 20, height: 20 },
  place: {
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: '#B9BFCB',
  },
  word: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  inRow: { marginBottom: ROW - CHIP },
  chip: {
    maxWidth: WIDTH - 37,
    height: CHIP,
    justifyContent: 'center',
    marginRight: 7,
    paddingHorizontal: 10,
    borderRadius: CHIP / 2,
    backgroundColor: colors.fill,
  },
});

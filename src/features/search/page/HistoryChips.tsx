/*
 * Shows the search history as chips in wrapping rows, folded to two rows when foldedCount says
 * that they won't all fit. The arrow switches between the folded and the full list. Reading,
 * storing and clearing the history is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { Trash2 } from '#/ui/icons';
import { FoldArrow } from '#/ui/search/FoldArrow';
import type { SearchHistoryEntry } from '#/ui/search/searchHistory';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { chipText, foldedCount } from './foldHistory';
import { chipRows, WordChip } from './WordChip';

type Props = {
  history: readonly SearchHistoryEntry[];
  /**
   * Receives the whole entry, even where the chip shows a shortened keyword.
   */
  onPress: (entry: SearchHistoryEntry) => void;
  onClear: () => void;
};

export function HistoryChips({ history, onPress, onClear }: Props) {
  // Outlives a change of the history, so after clearing, a new long history appears as it was last
  // left.
  const [isUnfolded, setUnfolded] = useState(false);
  // The full keywords go in, since foldedCount itself allows for the shortening of long ones.
  const folded = foldedCount(
    history.map(({ keyword }) => keyword),
    WIDTH,
  );
  // Null means that all chips fit, and then there is no arrow either. A count of 5 shows the first
  // five entries with the arrow after them.
  const shown = folded === null || isUnfolded ? history : history.slice(0, folded);
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={styles.title}>搜索历史</Text>
        {history.length > 0 && (
          <Touchable aria-label="清空搜索历史" hitSlop={12} onPress={onClear}>
            <Trash2 size={17} strokeWidth={1.5} color={colors.faint} />
          </Touchable>
        )}
      </View>
      <View style={chipRows}>
        {shown.map((entry) => (
          <WordChip
            key={entry.keyword}
            word={chipText(entry.keyword)}
            onPress={() => onPress(entry)}
          />
        ))}
        {folded !== null && (
          <FoldArrow
            isUnfolded={isUnfolded}
            onPress={() => setUnfolded(!isUnfolded)}
            style={styles.arrow}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: PD_14 },
  head: { height: 44, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  arrow: { marginTop: -1, marginBottom: 9 },
});

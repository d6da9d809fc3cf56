/*
 * Turns catalogue entries into a flat run of lines with no wrapper of its own, so the caller
 * supplies the container; null or missing entries give nothing. With `onPress` each line becomes a
 * button that reports its index, the same number that `marked` is compared with.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { CatalogueEntry } from './records';

type Props = {
  entries?: readonly CatalogueEntry[] | null;
  marked?: number;
  /** Without it the entries are no buttons. */
  onPress?: (position: number) => void;
};

export const Catalogue = ({ entries, marked, onPress }: Props) =>
  entries?.map(({ name, level, page }, position) => {
    const key = `${page} ${name}`;
    const isMarked = position === marked;
    // `Number` lets a level of '1' count as a chapter just like 1.
    const look = Number(level) === 1 ? styles.chapter : styles.section;
    const text = (
      <Text key={key} style={[styles.entry, look, isMarked && styles.marked]}>
        {name}
      </Text>
    );
    if (!onPress) return text;
    return (
      <Touchable key={key} aria-selected={isMarked} onPress={() => onPress(position)}>
        {text}
      </Touchable>
    );
  });

const styles = StyleSheet.create({
  entry: { paddingVertical: 9, lineHeight: 21, color: '#2C2D2E' },
  chapter: { fontSize: 15, fontWeight: '500' },
  section: { paddingLeft: 9, fontSize: 14 },
  marked: { color: colors.link },
});

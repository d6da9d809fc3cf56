/*
 * Lets the student tick chips and holds the ticks back until they are confirmed. The pending ids
 * are one string, and an empty one means all, which lights the first chip. Taps and resets pass
 * through `choose`, so that the panel knows whether it was touched, and this decides which
 * callback the confirm button calls.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { holds } from '#/filters/frame/chosen';
import type { FilterOption } from '#/filters/types';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { TickFoot } from './TickFoot';
import { type Ids, idOf, tapChip } from './ticks';
import { usePending } from './usePending';

type Props = {
  options: readonly FilterOption[];
  ids: Ids;
  /** Of the chip that stands for all. */
  anyName?: string;
  /** Of the area in which the chips scroll. */
  height?: number;
  /**
   * Gets the pending ids, or an empty string for all.
   */
  onConfirm: (ids: string) => void;
  /** In its place when nothing was tapped, for screens that tell "all" from no choice yet. */
  onUntouched?: () => void;
};

/** Ends within a row, so that the provinces below it aren't overlooked. */
export const PROVINCES_HEIGHT = 310;

/** A panel of many short options, four to a row. */
export function ChipGrid({
  options,
  ids,
  anyName = '不限',
  height = 200,
  onConfirm,
  onUntouched,
}: Props) {
  const [pending, setPending] = usePending(ids);
  // Kept apart from the ids, because an empty string can't tell a tap on "all" from no tap.
  const [isTouched, setTouched] = useState(false);
  const choose = (next: string) => {
    setTouched(true);
    setPending(next);
  };
  // Shared by the first chip and the foot. It counts as a touch, so confirming afterwards reports
  // an empty string through `onConfirm`.
  const reset = () => choose('');
  // Without `onUntouched`, an untouched panel confirms the ids it has pending.
  const confirm = () => (onUntouched && !isTouched ? onUntouched() : onConfirm(pending));
  return (
    <>
      <ScrollView style={{ height }} contentContainerStyle={styles.content}>
        <Chip name={anyName} isChosen={!pending} onPress={reset} />
        <View style={styles.grid}>
          {options.map((option) => (
            <Chip
              key={idOf(option)}
              name={option.name}
              isChosen={holds(pending, idOf(option))}
              onPress={() => choose(tapChip(options, pending, option))}
            />
          ))}
        </View>
      </ScrollView>
      <TickFoot onReset={reset} onConfirm={confirm} />
    </>
  );
}

type ChipProps = { name: string; isChosen: boolean; onPress: () => void };

/**
 * The cell takes the quarter of the row and the chip is centred in it, so the width of a name
 * never shifts the grid.
 */
const Chip = ({ name, isChosen, onPress }: ChipProps) => (
  <View style={styles.cell}>
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.chip, isChosen && styles.chosen]}
    >
      <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosenName]}>
        {name}
      </Text>
    </Touchable>
  </View>
);

/**
 * The limit of 96% keeps neighbours apart on narrow screens: in a cell of 70 the chip shrinks from
 * 75 to 67.2.
 */
const styles = StyleSheet.create({
  content: { padding: PD_20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', alignItems: 'center', marginBottom: 15 },
  chip: {
    width: 75,
    maxWidth: '96%',
    height: 30,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.pill,
    backgroundColor: '#F7F7F7',
  },
  chosen: { backgroundColor: colors.link },
  name: { maxWidth: 60, fontSize: 14, color: '#8C8C8C' },
  chosenName: { color: colors.white },
});

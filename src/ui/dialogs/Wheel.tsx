import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScrollPhases } from '../scroll/useScrollPhases';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { wheelRow } from './wheelRow';

type Props = {
  options: readonly string[];
  /** The row in the middle. Nothing chosen, -1, shows the first. */
  index: number;
  /** The wheel rests on another row. */
  onIndex: (index: number) => void;
  /** The row in the middle while the student turns it; null when that is over. */
  onPass?: (row: number | null) => void;
  /** A drag begins, or a row is tapped, be it the chosen one. */
  onTouch?: () => void;
  /** In place of the plain text. */
  renderRow?: (option: string, row: number) => ReactNode;
  bandStyle?: StyleProp<ViewStyle>;
  rowHeight?: number;
  /** How many rows are seen; with other than an odd number the outer ones are cut. */
  rows?: number;
  /** Where a drag between two rows ends: see `wheelRow`. */
  rounding?: 'nearest' | 'drag';
  fontSize?: number;
  activeColor?: string;
};

/** A column of texts that turns to the chosen one. It is as wide as what it lies in. */
export function Wheel({
  options,
  index,
  onIndex,
  onPass,
  onTouch,
  renderRow,
  bandStyle,
  rowHeight = 42,
  rows = 5,
  rounding = 'nearest',
  fontSize = 16,
  activeColor = colors.title,
}: Props) {
  const chosen = Math.max(0, index);
  const beside = ((rows - 1) / 2) * rowHeight;
  const offset = useRef(0);
  /** Where it rests or is on its way to. */
  const aim = useRef(chosen);
  const [middle, setMiddle] = useState(chosen);

  const isDragged = useRef(false);

  const { phases, scrollTo } = useScrollPhases({
    onDragBegin: () => {
      isDragged.current = true;
      onTouch?.();
    },
    onSettled: () => {
      // The end of a turn of its own may be told before the offset is.
      if (!isDragged.current || options.length === 0) return;
      const turned = offset.current / rowHeight;
      choose(wheelRow({ turned, from: aim.current, count: options.length, rounding }));
    },
  });

  const turnTo = (row: number, animated: boolean) => {
    aim.current = row;
    if (Math.abs(offset.current - row * rowHeight) > 1) scrollTo({ y: row * rowHeight, animated });
  };
  const choose = (row: number) => {
    isDragged.current = false;
    onPass?.(null);
    turnTo(row, true);
    if (row !== index) onIndex(row);
  };

  const follow = useEffectEvent(() => {
    if (aim.current !== chosen) turnTo(chosen, false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new choice from outside turns it
  useEffect(() => follow(), [chosen]);

  return (
    <View style={{ height: rows * rowHeight, flexGrow: 1 }}>
      <ScrollView
        {...phases}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          const row = Math.round(offset.current / rowHeight);
          setMiddle(row);
          if (isDragged.current) onPass?.(row);
        }}
        // Before its rows are laid out it can't turn.
        onContentSizeChange={() => turnTo(chosen, false)}
        contentContainerStyle={{ paddingVertical: beside }}
      >
        {options.map((option, row) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
            key={row}
            role="option"
            aria-selected={row === chosen}
            onPress={() => {
              onTouch?.();
              choose(row);
            }}
            style={[styles.row, { height: rowHeight }]}
          >
            {renderRow?.(option, row) ?? (
              <Text
                numberOfLines={1}
                style={[
                  { fontSize, color: colors.faint },
                  Math.abs(row - middle) > 1 && styles.far,
                  row === middle && { color: activeColor },
                ]}
              >
                {option}
              </Text>
            )}
          </Touchable>
        ))}
      </ScrollView>
      <View style={[styles.band, { top: beside, height: rowHeight }, bandStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', alignItems: 'center' },
  far: { opacity: 0.5 },
  band: {
    position: 'absolute',
    left: 18,
    right: 18,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line,
    pointerEvents: 'none',
  },
});

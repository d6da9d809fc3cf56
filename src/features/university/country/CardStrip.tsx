import { type ReactElement, useEffect, useState } from 'react';
import { type NativeScrollEvent, StyleSheet } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { SnapStrip } from '#/ui/lists/SnapStrip';
import { StripTail } from '#/ui/lists/StripTail';
import { colors, radii } from '#/ui/theme';

type Props = {
  children?: ReactElement[];
  tailHeight: number;
  /** Opens the whole list: by a tap on the tail, or a pull past it. */
  onMore: () => void;
  isPulledPastEnd: (strip: NativeScrollEvent) => boolean;
};

/** Cards are drawn a few at a time, so that the page's first frame holds only those in view. */
const BATCHES = { first: 3, further: 5, every: 50 };

export function CardStrip({ children: cards = [], tailHeight, onMore, isPulledPastEnd }: Props) {
  const [drawn, setDrawn] = useState(BATCHES.first);
  const isWhole = drawn >= cards.length;
  useEffect(
    () =>
      isWhole ? undefined : clock.after(BATCHES.every, () => setDrawn(drawn + BATCHES.further)),
    [drawn, isWhole],
  );

  return (
    <SnapStrip
      interval={300}
      disableIntervalMomentum
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => isPulledPastEnd(nativeEvent) && onMore()}
      contentContainerStyle={styles.cards}
    >
      {cards.slice(0, drawn)}
      {isWhole && (
        <StripTail
          label="查看更多"
          onPress={onMore}
          style={[styles.tail, { height: tailHeight }]}
        />
      )}
    </SnapStrip>
  );
}

const styles = StyleSheet.create({
  cards: { alignItems: 'flex-start', gap: 15, paddingHorizontal: PD_20 },
  tail: { width: 48, borderRadius: radii.m, backgroundColor: colors.page },
});

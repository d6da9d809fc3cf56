/*
 * Draws the slices as a ring and lets one of them be singled out by a press. The chart reports a
 * press by index; the state keeps that slice's id together with the list it belonged to, and each
 * render derives the highlight, the enlarged slice and the card from these. Four unseen areas
 * around the ring take the card away again.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { RingChart } from '#/ui/chart/RingChart';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { palette } from '../palette';
import { type CostSlice, cardPlace, shareText } from './slices';

const PLAIN = { cornerRadius: 6, outline: 2, opacity: 0.9 };
/**
 * The radius exceeds the chart's 82 by 8 units; PLAIN names none and so leaves the chart's own.
 */
const HIGHLIGHTED = { radius: adaptW(90), cornerRadius: 8, outline: 4, opacity: 1 };

type Props = {
  /** Another list ends the highlight. */
  slices: readonly CostSlice[];
  subtotal: number | string;
};

/** The ring with the subtotal in its hole. A pressed slice grows and gets a card. */
export function CostRing({ slices, subtotal }: Props) {
  const [pressed, setPressed] = useState<{
    slices: Props['slices'];
    id?: string;
    hasCard: boolean;
  }>();
  // Comparing the arrays themselves drops a stale highlight during the render, with no effect to
  // reset it.
  const highlight = pressed?.slices === slices ? pressed : undefined;
  // Without a highlight this is -1 and `slice` is undefined, so the place worked out below goes
  // unused.
  const index = slices.findIndex(({ id }) => id === highlight?.id);
  const slice = slices[index];
  const values = slices.map(({ value }) => value);
  // The edges come in design units and are scaled one by one, giving a list of single-edge styles
  // that React Native merges.
  const place = Object.entries(cardPlace(values, index)).map(([edge, units]) => ({
    [edge]: adaptW(units),
  }));

  // Pressing beside the ring clears only `hasCard`, so the slice stays enlarged. Growth takes 220
  // ms, while a ring without a highlight is redrawn at once.
  return (
    <View style={styles.box}>
      {slices.length > 0 && (
        <>
          <RingChart
            slices={slices.map(({ id, value, color }) => ({
              value,
              color,
              ...(id === slice?.id ? HIGHLIGHTED : PLAIN),
            }))}
            width={adaptW(240)}
            height={adaptW(200)}
            radius={adaptW(82)}
            innerRadius={adaptW(54)}
            gap={1}
            duration={slice ? 220 : 0}
            onPressIn={(at) => setPressed({ slices, id: slices[at]?.id, hasCard: true })}
          />
          {(['top', 'bottom', 'left', 'right'] as const).map((side) => (
            <Pressable
              key={side}
              accessible={false}
              tabIndex={-1}
              onPress={() => setPressed(highlight && { ...highlight, hasCard: false })}
              style={styles[side]}
            />
          ))}
        </>
      )}
      <View style={styles.centre}>
        <Text style={styles.subtotal}>{`￥${subtotal}`}</Text>
        <Text style={styles.small}>万元</Text>
      </View>
      {slice && highlight?.hasCard && (
        <View style={[styles.card, place]}>
          <Text style={styles.share}>{shareText(slice.value, values)}</Text>
          <Text style={styles.small}>{slice.label}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The centre and the card let presses through to what lies beneath. The centre's 44 is the sum of
 * its two line heights, and half of it is the negative margin.
 */
const styles = createAdaptiveStyleSheet({
  box: { width: 315, alignItems: 'center' },
  top: { position: 'absolute', top: 0, width: 160, height: 34 },
  bottom: { position: 'absolute', bottom: 0, width: 160, height: 32 },
  left: { position: 'absolute', top: 34, left: 8, width: 62, height: 148 },
  right: { position: 'absolute', top: 34, right: 8, width: 62, height: 148 },
  centre: {
    position: 'absolute',
    top: '50%',
    height: 44,
    marginTop: -22,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  subtotal: { fontSize: 20, lineHeight: 27, fontWeight: '700', color: palette.ink },
  small: { fontSize: 12, lineHeight: 17, color: palette.faint },
  card: {
    position: 'absolute',
    minWidth: 119,
    alignItems: 'center',
    padding: 7,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px #7A3C0033',
    pointerEvents: 'none',
  },
  share: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: palette.ink },
});

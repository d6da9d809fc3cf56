import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { events } from '#/core/state/events';
import { clock } from '#/core/time/clock';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

const STAY = 3000;

type Props = { titles: readonly string[]; height: number; style?: StyleProp<ViewStyle> };

/** One title after the other, for ever. */
export function TitleCarousel({ titles, height, style }: Props) {
  // Counts on instead of starting again: each title lies below the last one and nothing ever jumps back.
  const [turn, setTurn] = useState(0);
  const isMoving = titles.length > 1;
  useEffect(() => {
    if (!isMoving) return;
    // Nobody reads it while the page scrolls, and each turn would cost that a frame.
    let isScrolling = false;
    const stopListening = events.on('home_scroll_state', ({ scrolling }) => {
      isScrolling = scrolling;
    });
    const stopTurning = clock.every(STAY, () => {
      if (!isScrolling) setTurn((last) => last + 1);
    });
    return () => {
      stopListening();
      stopTurning();
    };
  }, [isMoving]);

  return (
    <View style={[styles.window, { height }, style]}>
      <Animated.View
        style={{
          transform: [{ translateY: -turn * height }],
          transitionProperty: 'transform',
          transitionDuration: 400,
          transitionTimingFunction: 'ease-in-out',
        }}
      >
        {[turn - 1, turn]
          .filter((place) => place >= 0)
          .map((place) => (
            <View key={place} style={[styles.row, { top: place * height, height }]}>
              <Text numberOfLines={2} style={styles.title}>
                {titles[place % titles.length]}
              </Text>
            </View>
          ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', pointerEvents: 'none' },
  row: { position: 'absolute', left: 0, right: 0, justifyContent: 'center' },
  title: { fontSize: 12, lineHeight: 17, color: colors.title },
});

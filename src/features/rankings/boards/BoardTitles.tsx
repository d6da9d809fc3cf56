/*
 * Draws two tabs over a pager, with a gold mark under the current one. The pager writes its
 * position to `progress`, from which the animated styles take colour and mark without a new
 * render. `current` comes from React state and tells screen readers which tab is selected.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { BaseStyle, WIDTH } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { GOLD } from './DetailItem';

const MARK_WIDTH = 10;

type Props = {
  titles: readonly string[];
  current: number;
  /** Of the pager: colour and mark follow the finger. */
  progress: SharedValue<number>;
  onPress: (index: number) => void;
};

export function BoardTitles({ titles, ...props }: Props) {
  const { progress } = props;
  // One page moves the mark by half the screen, the width of one of two tabs. At 375 wide, a
  // progress of 0.5 gives 93.75 and 1 gives 187.5. A third title would need another divisor here
  // and in `mark.left`.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: (progress.get() * WIDTH) / 2 }],
  }));
  return (
    <View role="tablist" style={[styles.bar, BaseStyle.bottomLine]}>
      {titles.map((title, index) => (
        <Title key={title} {...props} title={title} index={index} />
      ))}
      <Animated.View style={[styles.mark, slide]} />
    </View>
  );
}

function Title({
  title,
  index,
  current,
  progress,
  onPress,
}: Omit<Props, 'titles'> & { title: string; index: number }) {
  // Rounding changes the colour halfway between pages: 0.4 still belongs to the first title, 0.6
  // to the second.
  const look = useAnimatedStyle(() =>
    Math.round(progress.get()) === index
      ? { color: GOLD, fontWeight: '500' }
      : { color: '#8c8c8c', fontWeight: '400' },
  );
  return (
    <Touchable
      role="tab"
      aria-selected={index === current}
      onPress={() => onPress(index)}
      style={styles.tab}
    >
      <Animated.Text allowFontScaling={false} numberOfLines={1} style={[styles.title, look]}>
        {title}
      </Animated.Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { height: 46, flexDirection: 'row', backgroundColor: colors.white },
  tab: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 16 },
  mark: {
    position: 'absolute',
    left: WIDTH / 4 - MARK_WIDTH / 2,
    bottom: 5,
    width: MARK_WIDTH,
    height: 2,
    backgroundColor: GOLD,
  },
});

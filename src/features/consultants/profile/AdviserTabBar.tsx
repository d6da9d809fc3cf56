/*
 * Draws the three tab names with an underline that follows the pager's `progress` without a React
 * render. The highlighted name is React state instead, and changes when the rounded progress
 * reaches another tab. A press is only passed up through `onPress`; the highlight moves once the
 * pager does.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { WIDTH } from '#/core/device/layout';
import { TextTabs } from '#/ui/lists/TextTabs';
import { colors } from '#/ui/theme';

const NAMES = ['成功案例', '观点文章', '学员评价'];
const LAST = NAMES.length - 1;
const CELL = WIDTH / NAMES.length;
const LINE = 20;

type Props = {
  /** The pager's. */
  progress: SharedValue<number>;
  onPress: (tab: number) => void;
  /** The pager has come nearer to another page. */
  onNearest: (tab: number) => void;
};

export function AdviserTabBar({ progress, onPress, onNearest }: Props) {
  const [nearest, setNearest] = useState(0);
  const follow = (tab: number) => {
    setNearest(tab);
    onNearest(tab);
  };
  // Progress 0.6 counts as tab 1, and an overshoot to 2.6 is held at 2. The first run has no
  // `before` and reports nothing, so opening the page does not count as a tab change.
  useAnimatedReaction(
    () => Math.min(LAST, Math.max(0, Math.round(progress.get()))),
    (tab, before) => {
      if (before !== null && tab !== before) scheduleOnRN(follow, tab);
    },
  );
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * CELL }] }));

  return (
    <TextTabs names={NAMES} current={nearest} onPress={onPress} look={styles}>
      <Animated.View style={[styles.underline, slide]} />
    </TextTabs>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    height: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  tab: { width: CELL, justifyContent: 'center', alignItems: 'center' },
  name: { fontSize: 15, color: '#8c8c8c' },
  currentName: { fontWeight: '500', color: colors.link },
  underline: {
    position: 'absolute',
    bottom: 4,
    left: (CELL - LINE) / 2,
    width: LINE,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.link,
  },
});

import { autorun } from 'mobx';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Backdrop } from '../page/Art';
import { tints } from '../page/tints';
import { useAudioStore } from './useAudioStore';

type Props = {
  /** Lies over the bar, which shows through its gaps. */
  stencil: string;
  /** Whether the player's recording is this strip's. */
  isCurrent: boolean;
  style: StyleProp<ViewStyle>;
};

/** Sound waves that fill while a recording plays, without being drawn anew. */
export function ProgressStrip({ stencil, isCurrent, style }: Props) {
  const { playerInfo } = useAudioStore();
  const played = useSharedValue(0);
  useEffect(
    () =>
      autorun(() => {
        const share = isCurrent ? playerInfo.recordSecs / playerInfo.duration : 0;
        played.set(Math.min(1, Math.max(0, share)));
      }),
    [isCurrent, playerInfo, played],
  );
  const width = useAnimatedStyle(() => ({ width: `${100 * played.get()}%` }));

  return (
    <View style={style}>
      <View style={styles.bar}>
        <Animated.View style={[styles.fill, width]} />
      </View>
      <Backdrop name={stencil} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Within the stencil's edge, or a hairline of it would show around. */
  bar: { flex: 1, margin: 1, backgroundColor: '#D5D9E4' },
  fill: { height: '100%', backgroundColor: tints.played },
});

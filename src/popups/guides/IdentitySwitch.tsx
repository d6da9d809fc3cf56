/*
 * Shows two radio buttons side by side, with a coloured marker that slides beneath the chosen one.
 * The choice belongs to the caller: a press is only reported through `onChoose`, and the marker
 * moves once the new identity comes back as a prop.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

export type Identity = 'student' | 'parent';

type Props = { identity: Identity; onChoose: (identity: Identity) => void };

/**
 * Width of one half and also the marker's way. Two halves and the padding of 4 on both sides fill
 * the pill: 78 + 78 + 8 = 164.
 */
const HALF = 78;
const LABELS = { student: '我是学生', parent: '我是家长' };

export function IdentitySwitch({ identity, onChoose }: Props) {
  const shift = useSharedValue(0);
  // The shift starts at 0, so a first render with 'parent' slides over from the left half.
  useEffect(
    () => shift.set(withTiming(identity === 'student' ? 0 : HALF, { duration: 220 })),
    [identity, shift],
  );
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  return (
    <View role="radiogroup" style={styles.pill}>
      <Animated.View style={[styles.marker, slide]} />
      {(['student', 'parent'] as const).map((one) => (
        <Pressable
          key={one}
          role="radio"
          aria-checked={one === identity}
          onPress={() => onChoose(one)}
          style={styles.half}
        >
          <Text style={[styles.label, one === identity && styles.chosen]}>{LABELS[one]}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    width: 164,
    height: 36,
    marginTop: 10,
    padding: 4,
    borderRadius: 18,
    backgroundColor: '#E6EDFA',
  },
  marker: {
    position: 'absolute',
    left: 4,
    top: 4,
    width: HALF,
    height: 28,
    borderRadius: 14,
    backgroundColor: '#2E80FE',
  },
  half: { width: HALF, justifyContent: 'center', alignItems: 'center' },
  label: { fontSize: 13, lineHeight: 18, color: colors.text },
  chosen: { fontWeight: '500', color: colors.white },
});

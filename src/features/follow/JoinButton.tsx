/*
 * Draws a pill that shows whether something is already on the list and reports taps. It changes
 * nothing itself; the look follows `isJoined` from the parent.
 */
import { StyleSheet } from 'react-native';
import { Check, Plus } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * `onPress` takes no arguments, and the button wraps it so that the press event isn't passed on.
 */
type Props = { isJoined: boolean; isLarge?: boolean; onPress: () => void };

/** Puts a school or programme on the student's list, or takes it off. */
export function JoinButton({ isJoined, isLarge = false, onPress }: Props) {
  const Mark = isJoined ? Check : Plus;
  const color = isJoined ? colors.faint : colors.white;
  return (
    <Touchable
      onPress={() => onPress()}
      hitSlop={10}
      style={[styles.pill, isJoined && styles.joined, isLarge && styles.large]}
    >
      <Mark size={isLarge ? 14 : 12} strokeWidth={2.5} color={color} />
      <Text style={{ fontSize: isLarge ? 13 : 12, color }}>{isJoined ? '已加入' : '加入选校'}</Text>
    </Touchable>
  );
}

/**
 * `large` is applied after `joined`, so its width of 88 wins over 68 and a large pill keeps its
 * size in both states; a small one shrinks from 78 to 68.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
    width: 78,
    height: 24,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  joined: { width: 68, backgroundColor: '#F2F4F7' },
  large: { width: 88, height: 30 },
});

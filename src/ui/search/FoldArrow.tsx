/*
 * Draws a round button for folding and unfolding a list of chips. It keeps no state: arrow and
 * label follow `isUnfolded`, and the caller changes that in `onPress`.
 */
import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { ChevronDown, ChevronUp } from '../icons';
import { Touchable } from '../Touchable';
import { colors } from '../theme';

type Props = Pick<ViewProps, 'onLayout'> & {
  isUnfolded: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The last chip of a long history. */
export function FoldArrow({ isUnfolded, style, ...others }: Props) {
  const Arrow = isUnfolded ? ChevronUp : ChevronDown;
  // `others` brings `onPress` and `onLayout`, so the arrow reports its position as a word's chip
  // does.
  return (
    <Touchable {...others} aria-label={isUnfolded ? '收起' : '展开'} style={[styles.disc, style]}>
      <Arrow size={14} color={colors.text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 26,
    height: 26,
    borderRadius: 13,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.fill,
  },
});

/*
 * Draws a round button with an icon above a word, inside a `Draggable` that receives the press and
 * a `Y` of about 77% of the screen's height.
 */
import { StyleSheet } from 'react-native';
import { HEIGHT } from '#/core/device/layout';
import { SquarePen } from '../icons';
import { Draggable } from '../scroll/Draggable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

/** Floats over a result, and leads to where the student can rate it. */
export const FeedbackDisc = ({ onPress }: { onPress: () => void }) => (
  <Draggable onPress={onPress} Y={HEIGHT / 1.3} style={styles.disc} positionStyle={styles.onTop}>
    <SquarePen size={16} color={colors.text} />
    <Text style={styles.word}>反馈</Text>
  </Draggable>
);

/**
 * `onTop` goes to `positionStyle`, apart from the look of the disc. Icon and word stack to 16 + 15
 * = 31 points, within the disc's 47.
 */
const styles = StyleSheet.create({
  onTop: { zIndex: 200 },
  disc: {
    width: 47,
    height: 47,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(38,62,110,0.16)',
  },
  word: { fontSize: 10, lineHeight: 15, color: colors.text },
});

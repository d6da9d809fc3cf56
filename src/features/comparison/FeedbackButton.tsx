/*
 * Floats a round feedback button that can be dragged about, and leaves to the caller what a press
 * does. Its vertical place goes by the screen: at a height of 800, Y is about 615.
 */
import { StyleSheet } from 'react-native';
import { HEIGHT } from '#/core/device/layout';
import { SquarePen } from '#/ui/icons';
import { Draggable } from '#/ui/scroll/Draggable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

export const FeedbackButton = ({ onPress }: { onPress: () => void }) => (
  <Draggable X={70} Y={HEIGHT / 1.3} onPress={onPress} style={styles.button}>
    <SquarePen size={16} color={colors.title} />
    <Text style={styles.label}>反馈</Text>
  </Draggable>
);

/**
 * The icon and label take 16 + 1 + 14 = 31 of the 47, so both fit inside the circle.
 */
const styles = StyleSheet.create({
  button: {
    width: 47,
    height: 47,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.pill,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000026',
  },
  label: { marginTop: 1, fontSize: 10, lineHeight: 14, color: colors.title },
});

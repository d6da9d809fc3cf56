/*
 * Draws a white speech bubble whose whole area can be pressed, with a chevron after the text.
 */
import { StyleSheet } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** What the consultant under an enlarged offer says. */
export const AskBubble = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.bubble}>
    <Text style={styles.text}>{text}</Text>
    <ChevronRight size={14} color={colors.brand} />
  </Touchable>
);

/**
 * The square lower left corner makes the box read as speech from below. The text may shrink, so a
 * long question wraps and leaves room for the chevron.
 */
const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: PD_14,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: radii.l,
    borderBottomLeftRadius: 0,
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.brand },
});

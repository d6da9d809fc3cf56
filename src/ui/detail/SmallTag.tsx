/*
 * Draws a short text on one line as a small tag in one of four fixed tones.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

const TONES = {
  blue: { color: colors.brand, backgroundColor: colors.brandSoft },
  amber: { color: '#8A5A1B', backgroundColor: '#FDF1DC' },
  green: { color: colors.good, backgroundColor: '#E4F9EA' },
  outlined: { color: colors.brand, borderWidth: 0.5, borderColor: colors.brand },
};

/**
 * A text of 0 counts as missing, just as null does.
 */
type Props = { text?: string | number | null; tone?: keyof typeof TONES };

/** A word beside a name. Without the word there is nothing. */
export const SmallTag = ({ text, tone = 'blue' }: Props) =>
  text ? (
    <Text numberOfLines={1} style={[styles.tag, TONES[tone]]}>
      {text}
    </Text>
  ) : null;

/**
 * flexShrink: 0 keeps the tag at its width while a long name beside it gives way.
 */
const styles = StyleSheet.create({
  tag: {
    flexShrink: 0,
    paddingHorizontal: 5,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 17,
  },
});

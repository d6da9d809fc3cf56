import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChevronRight } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Props = { label: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** After the last card of a strip: words from top to bottom, which lead to the whole list. */
export const StripTail = ({ label, onPress, style }: Props) => (
  <Touchable aria-label={label} onPress={() => onPress()} style={[styles.tail, style]}>
    <Text style={styles.words}>{[...label].join('\n')}</Text>
    <ChevronRight size={16} color={colors.faint} />
  </Touchable>
);

const styles = StyleSheet.create({
  tail: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  words: { width: 20, fontSize: 14, lineHeight: 19, textAlign: 'center', color: colors.faint },
});

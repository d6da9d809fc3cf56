/*
 * Shows a centred line of words that asks for another try when tapped anywhere in its row. It
 * keeps no state: loading again is up to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

/** The foot of a list whose next page didn't come. */
export const RetryFooter = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.text}>加载失败，点击重试</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { height: 44, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 12, color: colors.faint },
});

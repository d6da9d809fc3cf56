/*
 * Tells the user that a section has no rows under its filter and offers a button to clear that
 * filter. It keeps no state: the caller supplies the sentence and does the clearing, and the
 * button calls onClear without passing on the press event.
 */
import { StyleSheet, View } from 'react-native';
import { FunnelX } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** Stands for the rows of a section whose filter leaves none. */
export const ClearFilterEmpty = ({ title, onClear }: { title: string; onClear: () => void }) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    <Touchable onPress={() => onClear()} style={styles.action}>
      <FunnelX size={15} color={colors.brand} />
      <Text style={styles.word}>清空筛选条件</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 15, paddingVertical: 30, backgroundColor: colors.white },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  word: { fontSize: 14, lineHeight: 20, color: colors.brand },
});

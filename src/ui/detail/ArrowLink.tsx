import { StyleSheet, View } from 'react-native';
import { ChevronRight } from '../icons';
import { Text } from '../text/Text';
import { colors } from '../theme';

/** Says at the end of a row where a tap on it leads. */
export const ArrowLink = ({ label }: { label: string }) => (
  <View style={styles.link}>
    <Text style={styles.label}>{label}</Text>
    <ChevronRight size={13} color={colors.brand} />
  </View>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', height: 20 },
  label: { fontSize: 12, lineHeight: 20, color: colors.brand },
});

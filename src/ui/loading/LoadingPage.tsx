/*
 * Fills the space its parent gives it with white and shows the loading sign in the middle.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';
import { AnimatedLoading } from './AnimatedLoading';

/** A whole page while it loads. */
export function LoadingPage() {
  return (
    <View style={styles.page}>
      <AnimatedLoading />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white, justifyContent: 'center', alignItems: 'center' },
});

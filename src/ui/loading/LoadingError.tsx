/*
 * Puts a filled refresh button under the shared failure picture and texts. It sets no height of
 * its own, so it takes only the room that its content and `top` need.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { LoadFailure } from './LoadFailure';

/** A failed load in the middle of a page that goes on around it. */
export function LoadingError({ top = 100, onRefresh }: { top?: number; onRefresh: () => void }) {
  // The arrow function keeps the press event from `onRefresh`, which is called without arguments.
  return (
    <LoadFailure top={top}>
      <Touchable onPress={() => onRefresh()} style={styles.button}>
        <Text style={styles.label}>刷新</Text>
      </Touchable>
    </LoadFailure>
  );
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: 40,
    paddingVertical: 10,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 15, lineHeight: 20, color: colors.white },
});

/*
 * Wraps the wide button in a white bar with a shadow and hands all props on to it.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '#/ui/theme';
import { ShadowTop } from '../page/ShadowTop';
import { Btn, type BtnProps } from './Btn';

/** The bar with one wide button at the foot of a screen. */
export function SafeBtn(props: BtnProps) {
  return (
    <SafeAreaView edges={['bottom']} style={styles.bar}>
      <View style={styles.row}>
        <ShadowTop />
        <Btn {...props} />
      </View>
    </SafeAreaView>
  );
}

/**
 * The bottom inset is added below the row's 60 points, so it doesn't squeeze the button.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  row: { height: 60, paddingHorizontal: 20, justifyContent: 'center' },
});

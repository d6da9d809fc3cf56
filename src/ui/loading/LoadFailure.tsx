/*
 * Stacks the network error picture, two fixed lines of text and the caller's children in a centred
 * column as wide as `WIDTH`. It knows nothing of the load itself; how to try again is up to the
 * children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { NetworkErrorPicture } from '../pictures/NetworkErrorPicture';
import { Text } from '../text/Text';
import { colors } from '../theme';

/** What a failed load looks like. `top` is kept free above; the button comes from outside. */
export function LoadFailure({ top, children }: { top: number; children: ReactNode }) {
  // `top` is padding, so it adds to the column's height and pushes down whatever follows it.
  return (
    <View style={[styles.column, { paddingTop: top }]}>
      <NetworkErrorPicture />
      <Text style={styles.title}>加载失败了</Text>
      <Text style={styles.hint}>别紧张，试试看刷新页面</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: WIDTH, alignItems: 'center' },
  title: { marginTop: 16, fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
  hint: { marginTop: 6, marginBottom: 24, fontSize: 14, lineHeight: 20, color: colors.faint },
});

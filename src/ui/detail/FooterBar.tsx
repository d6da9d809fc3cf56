/*
 * Lays its children out in a white row, 68 high and as wide as the layout's WIDTH, with one theme
 * gap between them and ShadowTop rendered ahead of them in the same bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { ShadowTop } from '../page/ShadowTop';
import { colors, spaces } from '../theme';

/** The row of buttons at the foot of a detail page. */
export const FooterBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>
    <ShadowTop />
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    width: WIDTH,
    height: 68,
    paddingHorizontal: PD_14,
    backgroundColor: colors.white,
  },
});

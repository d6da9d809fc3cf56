import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HEIGHT, HEIGHT_STATUSBAR } from '#/core/device/layout';

type Props = { picture?: ReactNode; children: ReactNode };

/**
 * What a sheet shares, in the room that its panel leaves. Taps beside the two reach the layer's backdrop. The
 * picture may come later: the panel stays as it is.
 */
export const PictureOverPanel = ({ picture, children }: Props) => (
  <View style={[styles.sheet, picture ? styles.full : null]}>
    {picture && (
      <View style={styles.room}>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.picture}>
          {picture}
        </ScrollView>
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, pointerEvents: 'box-none' },
  full: { height: HEIGHT },
  room: {
    flex: 1,
    marginTop: HEIGHT_STATUSBAR,
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  picture: { flexGrow: 0 },
});

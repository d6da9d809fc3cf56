import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { colors } from '#/ui/theme';

type Props = ComponentProps<typeof HeaderV2> & { backdrop: string; children: ReactNode };

/** A page of the school list: a clear header on a picture, which ends in the page's own colour. */
export const ListPage = ({ backdrop, children, ...header }: Props) => (
  <View style={styles.page}>
    <SizedPicture
      source={backdrop}
      width={WIDTH}
      height={(WIDTH * 812) / 375}
      style={styles.backdrop}
    />
    <HeaderV2 {...header} style={styles.header} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.page },
  backdrop: { position: 'absolute', top: 0 },
  header: { backgroundColor: 'transparent' },
});

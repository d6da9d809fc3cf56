/*
 * Draws a picture with a name beside it and the caller's own lines below the name, for an order as
 * well as for a reward.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors, radii, spaces } from '#/ui/theme';

type Props = {
  picture?: string | null;
  name?: string | null;
  nameLines: number;
  children: ReactNode;
};

/**
 * The picture's address is its key, so another address mounts a new image instead of changing the
 * old one.
 */
export const GoodsBlock = ({ picture, name, nameLines, children }: Props) => (
  <View style={styles.block}>
    <CacheImage key={picture} source={{ uri: picture }} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={nameLines} style={styles.name}>
        {name}
      </Text>
      {children}
    </View>
  </View>
);

/**
 * The name's automatic bottom margin takes the free height, which pushes the children to the
 * bottom of the column.
 */
const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    gap: spaces.m,
    marginTop: spaces.s,
    padding: PD_20,
    backgroundColor: colors.white,
  },
  picture: { width: 90, height: 90, borderRadius: radii.m },
  texts: { flex: 1 },
  name: {
    marginBottom: 'auto',
    fontSize: 16,
    lineHeight: 23,
    fontWeight: '500',
    color: colors.title,
  },
});

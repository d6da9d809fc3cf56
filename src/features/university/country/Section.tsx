/*
 * Sets a section's title between two ornaments and puts its content below.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * One picture serves both sides, as the right one is mirrored by a scale of -1.
 */
const ORNAMENT = contentUrl('orv-app/area/title-ornament.png');

/**
 * The children get no side padding here, so that a strip can scroll right to the screen's edge;
 * content that needs a margin sets its own.
 */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <View style={styles.head}>
      <Image source={ORNAMENT} priority="low" style={styles.ornament} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Image source={ORNAMENT} priority="low" style={[styles.ornament, styles.mirrored]} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginTop: 28,
    marginBottom: 16,
  },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '700', color: colors.title },
  ornament: { width: 50, height: 10 },
  mirrored: { transform: [{ scaleX: -1 }] },
});

/*
 * Lays a page out on a flat base colour, with a gradient over its top 420 units and the children
 * drawn above both. The gradient ends in the base colour, so its lower edge can't be seen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';

/**
 * Last stop of the gradient and background of the page: the two have to stay equal.
 */
const BASE = '#F3F5FA';

/** The sky behind the assistant's screens. */
export const AiPage = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <LinearGradient colors={['#C9DFFF', '#E6ECFF', BASE]} style={styles.sky} />
    {children}
  </View>
);

/**
 * The height keeps the ratio 34.8 to 52.8, so a width of 69.6 gives 105.6.
 */
export const Mascot = ({ width }: { width: number }) => (
  <SizedPicture source="orv-app/ai/ai_tag.png" width={width} height={(width * 52.8) / 34.8} />
);

/** For a header that lets the sky through. */
export const CLEAR = { backgroundColor: 'transparent' };

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: BASE },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 420 },
});

/*
 * Draws a tinted box with a warning icon and the caller's text, and decides nothing about when it
 * is needed.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Text } from '#/ui/text/Text';
import { radii } from '#/ui/theme';

/** Says that what follows stands in for what the page doesn't have. */
export const SubstituteNotice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Image source={contentUrl('orv-mp-taro/case/non_school_alarm.png')} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * The icon has a fixed size and the text takes the remaining width, so a long text wraps beside
 * the icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: radii.s,
    backgroundColor: '#FFF6EC',
  },
  icon: { width: 14, height: 14 },
  text: { flex: 1, fontSize: 12, lineHeight: 17, color: '#E5730B' },
});

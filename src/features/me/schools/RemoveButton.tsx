/*
 * Draws the small close icon that stands before a school and hands its tap to the caller; `name`
 * is used for the accessibility label alone.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Touchable } from '#/ui/Touchable';

export const RemoveButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Touchable aria-label={`移出${name}`} hitSlop={12} onPress={onPress}>
    <Image source={contentUrl('orv-app/follow/me-close.png')} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({ icon: { width: 18, height: 18 } });

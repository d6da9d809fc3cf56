import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Picture } from './Picture';

/** Lies over a page's body, so that screenshots carry the brand. */
export const Watermark = ({ path }: { path: string }) => (
  <View aria-hidden style={styles.frame}>
    <Picture source={contentUrl(path)} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 100, bottom: 100, left: 0, right: 0, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});

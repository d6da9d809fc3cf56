import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';

/** Behind everything else, and larger than the corner that it lies in. */
export const CaseWatermark = () => (
  <Image source={contentUrl('wxapp/case_logo.png')} style={styles.mark} />
);

const styles = StyleSheet.create({
  mark: { position: 'absolute', right: -24, bottom: -24, width: 130, height: 130 },
});

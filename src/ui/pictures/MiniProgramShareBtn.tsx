/*
 * Draws a strip with a line of text on the left and a button-like box on the right. Nothing here
 * handles a tap: both parts are plain views, and a caller can change only the left text.
 */
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { CacheImage } from './CacheImage';

/** The last row of a mini-program card: what a tap on it opens. */
export const MiniProgramShareBtn = ({ text = '一键查看申请要求' }: { text?: string }) => (
  <View style={styles.row}>
    <Text style={styles.text}>{text}</Text>
    <View style={styles.button}>
      <View style={StyleSheet.absoluteFill}>
        <CacheImage
          source={{ uri: contentUrl('orv-app/univ-list/share-btn-bg.png') }}
          resizeMode="stretch"
          style={styles.ground}
        />
      </View>
      <Text style={styles.label}>立即查看</Text>
    </View>
  </View>
);

/**
 * The button is as high as the row, and the row has padding only on its left, so the button sits
 * flush with the right edge.
 */
const styles = StyleSheet.create({
  row: {
    height: 23,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingLeft: 10,
    backgroundColor: colors.brandSoft,
  },
  text: { fontSize: 11, lineHeight: 16, color: colors.brand },
  button: { width: 66, height: 23, justifyContent: 'center', alignItems: 'center' },
  ground: { width: '100%', height: '100%' },
  label: { fontSize: 11, lineHeight: 16, fontWeight: '600', color: colors.white },
});

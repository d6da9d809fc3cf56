/*
 * Draws the top of the lead sheet: a stretched ground, a figure on the right, a picture title with
 * a tag, the promises and a cross. The whole header is one press area that puts the keyboard away,
 * and the cross lies inside it with a press handler of its own that calls `onClose`. The header
 * holds no state, so the parent decides what closing means.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Keyboard, Pressable, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { createAdaptiveStyleSheet, PD_14 } from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { leadPicture } from './leadPicture';

/**
 * Each text is also the React key of its row, so two equal entries would clash.
 */
const PROMISES = ['背景评估', '选校方案', '留学规划'];

/** What the student gets, and a consultant who looks over the edge of the sheet. */
export const LeadHeader = ({ onClose }: { onClose: () => void }) => (
  <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.header}>
    <CacheImage source={leadPicture('top-bg')} resizeMode="stretch" style={styles.ground} />
    <CacheImage
      source={{ uri: contentUrl('mobile/new-logo/new2/newclue.png') }}
      resizeMode="contain"
      style={styles.figure}
    />
    <View style={styles.row}>
      <CacheImage source={leadPicture('title')} resizeMode="contain" style={styles.title} />
      <LinearGradient
        colors={['#FF9A4D', '#FF5C3A']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.tag}
      >
        <Text style={styles.tagText}>免费</Text>
      </LinearGradient>
    </View>
    <View style={styles.promises}>
      {PROMISES.map((promise) => (
        <View key={promise} style={styles.row}>
          <CacheImage source={leadPicture('checked-icon')} style={styles.check} />
          <Text style={styles.promise}>{promise}</Text>
        </View>
      ))}
    </View>
    <Touchable aria-label="关闭" hitSlop={10} onPress={onClose} style={styles.close}>
      <CacheImage source={leadPicture('close')} style={styles.cross} />
    </Touchable>
  </Pressable>
);

/**
 * Ground, figure and cross are absolute, so only the title row and the promises take part in the
 * layout. The ground is 120 high in a header of 92 and so reaches 28 below it, behind the fields
 * that are drawn later. The figure stands on the lower edge and is 110 high, so it rises 18 above
 * the top.
 */
const styles = createAdaptiveStyleSheet({
  header: { height: 92, paddingTop: 20, paddingHorizontal: PD_14 },
  ground: { position: 'absolute', top: 0, left: 0, width: 375, height: 120 },
  figure: { position: 'absolute', bottom: 0, right: 28, width: 116, height: 110 },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { width: 125, height: 25 },
  tag: {
    marginLeft: 6,
    paddingHorizontal: 6,
    borderRadius: radii.m,
    borderBottomLeftRadius: 0,
  },
  tagText: { fontSize: 11, lineHeight: 17, fontWeight: '500', color: colors.white },
  promises: { flexDirection: 'row', gap: 10, marginTop: 10 },
  check: { width: 12, height: 12, marginRight: 3 },
  promise: { fontSize: 12, lineHeight: 17, color: colors.text },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    padding: 5,
    borderRadius: radii.pill,
    backgroundColor: '#20304C59',
  },
  cross: { width: 12, height: 12 },
});

import { StyleSheet } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** Stands in the place of a video that is reserved to signed clients. */
export const LockedVideo = ({ height, onPress }: { height: number; onPress: () => void }) => (
  <Touchable activeOpacity={0.9} onPress={onPress} style={[styles.box, { height }]}>
    <SizedPicture source="assets/play_btn.png" width={72} />
    <Text style={styles.text}>本视频是Orvane留学签约学员专享内容</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignItems: 'center', gap: 8, backgroundColor: 'black' },
  text: { fontSize: 14, lineHeight: 20, color: colors.white },
});

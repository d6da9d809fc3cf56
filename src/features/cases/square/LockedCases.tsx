/*
 * Shows a picture in place of the case lists, with a button over it that leads to the board
 * settings.
 */
import { StyleSheet, View } from 'react-native';
import { BaseStyle, WIDTH } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { art } from './art';
import { openBoardSettings } from './openBoardSettings';

/** Stands for the lists until the student has a board. */
export const LockedCases = () => (
  <View>
    <SizedPicture source={art('dim_img')} width={WIDTH} height={280} />
    <Touchable activeOpacity={0.8} onPress={openBoardSettings} style={styles.button}>
      <SizedPicture source={art('lock')} width={13} />
      <Text style={styles.label}>添加本科背景解锁相关案例</Text>
    </Touchable>
  </View>
);

/**
 * The absolute position takes the button out of the flow, so it lies on the picture and adds no
 * height: it covers 100 to 130 of the picture's 280. `alignSelf` centres it across the parent.
 */
const styles = StyleSheet.create({
  button: {
    ...BaseStyle.row,
    position: 'absolute',
    top: 100,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 222,
    height: 30,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 13, lineHeight: 18, color: colors.white },
});

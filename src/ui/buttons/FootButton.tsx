import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { ShadowTop } from '../page/ShadowTop';
import { colors } from '../theme';
import { WideButton } from './WideButton';

type Props = {
  label: string;
  onPress: () => unknown;
  height?: number;
  buttonHeight?: number;
  isBusy?: boolean;
};

/** The foot of a page that leads to one action: taller and louder than a form's `SafeBtn`. */
export function FootButton({ height = 67, buttonHeight = 44, ...button }: Props) {
  return (
    <>
      <View style={[styles.bar, { height }]}>
        <ShadowTop />
        <WideButton {...button} height={buttonHeight} hasLargeLabel />
      </View>
      <BottomSafeSpacer />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', paddingHorizontal: PD_20, backgroundColor: colors.white },
});

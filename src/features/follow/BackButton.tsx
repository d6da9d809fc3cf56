/*
 * Draws a dark back arrow that runs the handler from `useGoBack`.
 */
import { StyleSheet } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { useGoBack } from '#/ui/page/useGoBack';

/** For a header that is made of `HeaderFrame`. */
export const BackButton = () => (
  <HeaderButton label="返回" onPress={useGoBack()} style={styles.button}>
    <HeaderIcon name="back" isDark size={25} />
  </HeaderButton>
);

/**
 * The negative margin and the equal padding cancel out: the arrow stays put while the touchable
 * area grows to the left.
 */
const styles = StyleSheet.create({
  button: { marginLeft: -PD_20, paddingLeft: PD_20, paddingRight: 8 },
});

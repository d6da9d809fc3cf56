import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/layout';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { BottomSafeSpacer } from './BottomSafeSpacer';
import { ShadowTop } from './ShadowTop';

type Props = { label: string; onPress: () => void; height?: number };

/** The foot of a page that leads to one action: taller and louder than a form's `SafeBtn`. */
export function FootButton({ label, onPress, height = 67 }: Props) {
  return (
    <>
      <View style={[styles.bar, { height }]}>
        <ShadowTop />
        <Touchable onPress={onPress} style={styles.button}>
          <Text style={styles.label}>{label}</Text>
        </Touchable>
      </View>
      <BottomSafeSpacer />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', paddingHorizontal: PD_20, backgroundColor: colors.white },
  button: {
    height: 44,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 18, lineHeight: 25, fontWeight: '500', color: colors.white },
});

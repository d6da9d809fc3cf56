import { StyleSheet, View } from 'react-native';
import { BaseStyle, WIDTH } from '#/core/device/layout';
import { CircleX } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';

const BOX = { width: WIDTH - 60, height: 261 };

type Props = { layer: LayerControl; onConfirm: () => void };

/** Meets a guest at the end of the free pages. */
export function LoginModal({ layer: { isOpen, close }, onConfirm }: Props) {
  useModalLock('reader-login-modal', isOpen);
  const confirm = () => {
    close();
    onConfirm();
  };
  return (
    <Layer isOpen={isOpen} backdropColor="rgba(0,0,0,0.6)" onBack={close}>
      <View style={styles.box}>
        <SizedPicture
          alt="登录后继续阅读"
          source="mobile/database/reader/modal-bg.png"
          {...BOX}
          style={styles.picture}
        />
        <Touchable onPress={confirm} style={[BaseStyle.center, styles.button]}>
          <Text style={styles.label}>立即登录</Text>
        </Touchable>
      </View>
      <Touchable aria-label="关闭" onPress={close} style={styles.close}>
        <CircleX size={32} strokeWidth={1.5} color={colors.white} />
      </Touchable>
    </Layer>
  );
}

const styles = StyleSheet.create({
  box: {
    ...BOX,
    justifyContent: 'flex-end',
    padding: 20,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: { position: 'absolute', top: 0, left: 0 },
  button: { height: 44, borderRadius: 6, backgroundColor: colors.link },
  label: { fontSize: 18, lineHeight: 25, color: colors.white },
  close: { alignSelf: 'center', marginTop: spaces.m, padding: spaces.s },
});

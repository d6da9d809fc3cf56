/*
 * Frames content as a sheet that rises from the bottom, with a title, a close button and room for
 * the safe area below. The caller owns the open state; backdrop, back and the button all ask it to
 * close through the same function.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/layout';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  layer: LayerControl;
  /**
   * Goes to useModalLock together with the open state, so the lock follows the layer.
   */
  lock: string;
  title: string;
  isCentred?: boolean;
  /** It stays above the keyboard. */
  hasField?: boolean;
  /** Mounted anew at each opening. */
  children: ReactNode;
};

/**
 * The title is drawn before the close button, which therefore lies on top where the two meet.
 */
export function Sheet({
  layer: { isOpen, close },
  lock,
  title,
  isCentred,
  hasField,
  children,
}: Props) {
  useModalLock(lock, isOpen);
  return (
    <Layer
      isOpen={isOpen}
      motion="rise"
      liftForKeyboard={hasField}
      onBackdrop={close}
      onBack={close}
    >
      <View style={styles.sheet}>
        <Text style={[styles.title, isCentred && styles.centred]}>{title}</Text>
        <Touchable aria-label="关闭" onPress={() => close()} style={styles.close}>
          <X size={22} color={colors.text} />
        </Touchable>
        {children}
        <BottomSafeSpacer />
      </View>
    </Layer>
  );
}

/**
 * The close button is 44 high, 11 + 22 + 11, just like the title's line, so the icon sits level
 * with the text. Being absolute, it takes no room, and a centred title is centred on the whole
 * sheet.
 */
const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  title: {
    paddingHorizontal: PD_14,
    fontSize: 16,
    lineHeight: 44,
    fontWeight: '600',
    color: colors.title,
  },
  centred: { textAlign: 'center' },
  close: { position: 'absolute', top: 0, right: 0, padding: 11 },
});

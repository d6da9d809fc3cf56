/*
 * Frames content in a layer that rises from the bottom, under a title row. The cross, the backdrop
 * and the back key all call the same `close` of the caller's layer control.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = { layer: LayerControl; title: string; right?: ReactNode; children: ReactNode };

/** A sheet from the bottom, its cross at the left. */
export function Sheet({ layer: { isOpen, close }, title, right, children }: Props) {
  useModalLock('ielts-sheet', isOpen);
  // The spacer is inside the sheet, below the body, so the white ground reaches down behind it.
  return (
    <Layer isOpen={isOpen} motion="rise" onBackdrop={close} onBack={close}>
      <View style={styles.sheet}>
        <View style={styles.header}>
          <Text style={styles.title}>{title}</Text>
          <Touchable aria-label="关闭" onPress={close} style={styles.close}>
            <X size={22} color={colors.text} />
          </Touchable>
          <View style={styles.right}>{right}</View>
        </View>
        <View style={styles.body}>{children}</View>
        <BottomSafeSpacer />
      </View>
    </Layer>
  );
}

/**
 * The cross and the right slot are absolute, so the title stays centred however wide they are; a
 * long title can run under them. The cross starts at 0 and has 16 of padding, which sets it in as
 * far as the right slot while its touch area reaches the edge and the full 44 of the row.
 */
const styles = createAdaptiveStyleSheet({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.white },
  header: { height: 44, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  close: {
    position: 'absolute',
    left: 0,
    height: 44,
    paddingHorizontal: 16,
    justifyContent: 'center',
  },
  right: { position: 'absolute', right: 16 },
  body: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20, gap: 16 },
});

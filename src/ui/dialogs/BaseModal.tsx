import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { X } from '../icons';
import { Layer } from '../layers/Layer';
import { useModalLock } from '../layers/useModalLock';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Props = {
  isVisible: boolean;
  /** The student wants to close the sheet; the screen hides it. */
  onClose: () => void;
  /** With it the sheet has a button at its foot. */
  onConfirm?: () => void;
  title?: ReactNode;
  isTitleLeft?: boolean;
  confirmText?: string;
  /** Each sheet that a screen has gets a lock of its own. */
  lockName?: string;
  liftForKeyboard?: boolean;
  children?: ReactNode;
};

/** A sheet from the bottom with a title and the screen's own content. */
export const BaseModal = memo(function BaseModal({
  isVisible,
  onClose,
  onConfirm,
  title = '选择年份',
  isTitleLeft,
  confirmText = '确定',
  lockName = 'base-modal',
  liftForKeyboard,
  children,
}: Props) {
  useModalLock(lockName, isVisible);

  return (
    <Layer
      isOpen={isVisible}
      motion="rise"
      liftForKeyboard={liftForKeyboard}
      onBackdrop={onClose}
      onBack={onClose}
    >
      <View style={styles.sheet}>
        <View style={[styles.header, isTitleLeft && styles.fromLeft]}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Touchable aria-label="关闭" onPress={() => onClose()} style={styles.close}>
            <X size={22} color={colors.text} />
          </Touchable>
        </View>
        {children}
        {onConfirm && (
          <>
            <Touchable onPress={() => onConfirm()} style={styles.confirm}>
              <Text style={styles.confirmText}>{confirmText}</Text>
            </Touchable>
            <BottomSafeSpacer />
          </>
        )}
      </View>
    </Layer>
  );
});

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
  },
  header: { height: 44, justifyContent: 'center', alignItems: 'center' },
  fromLeft: { alignItems: 'flex-start', paddingLeft: PD_14 },
  title: { maxWidth: '78%', fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  close: {
    position: 'absolute',
    right: 0,
    height: 44,
    paddingHorizontal: 16,
    justifyContent: 'center',
  },
  confirm: {
    height: 44,
    margin: PD_14,
    borderRadius: 4,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  confirmText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});

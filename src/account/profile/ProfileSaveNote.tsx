import { useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { type GuestInfo, updateGuestInfo } from './updateGuestInfo';

type Props = {
  /** What the form holds; nothing where its checks have objected. */
  read: () => GuestInfo | undefined;
  style?: StyleProp<TextStyle>;
};

/** Under a form that asks for the student's background: when it is saved, and the link that saves it now. */
export function ProfileSaveNote({ read, style }: Props) {
  const isSaving = useRef(false);
  const update = usePressGuard(async () => {
    const fields = !isSaving.current && read();
    if (!fields) return;
    isSaving.current = true;
    await updateGuestInfo(fields);
    isSaving.current = false;
  });
  return (
    <Text style={[styles.note, style]}>
      首次填写信息会帮您自动保存；修改已有信息仅本次生效，如需正式更新请点击{' '}
      <Text role="link" onPress={() => update()} style={styles.link}>
        【更新信息】
      </Text>
    </Text>
  );
}

const styles = createAdaptiveStyleSheet({
  note: { fontSize: 12, lineHeight: 20, color: colors.faint },
  link: { fontWeight: '500', color: colors.brand },
});

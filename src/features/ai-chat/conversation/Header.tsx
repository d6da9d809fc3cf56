import { StyleSheet } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { ChevronLeft, SquarePen } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useGoBack } from '#/ui/page/useGoBack';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CLEAR, Mascot } from '../AiPage';
import type { Id } from '../records';
import { Feedback } from './Feedback';

export function Header({ dialogId }: { dialogId: Id }) {
  const goBack = useGoBack();
  const feedback = useLayer();
  return (
    <HeaderFrame barStyle="dark-content" style={CLEAR}>
      <HeaderButton label="返回" onPress={goBack} style={styles.back}>
        <ChevronLeft size={32} strokeWidth={1.5} color={colors.title} />
      </HeaderButton>
      <Mascot width={30} />
      <Text style={[BaseStyle.f18, BaseStyle.w5, styles.title]}>星澜智能选校</Text>
      <HeaderButton label="问题反馈" onPress={() => feedback.open()} style={styles.entry}>
        <SquarePen size={13} color={colors.text} />
        <Text style={[BaseStyle.f12, styles.entryText]}>问题反馈</Text>
      </HeaderButton>
      <BaseModal
        isVisible={feedback.isOpen}
        title="问题反馈"
        isTitleLeft
        lockName="ai-feedback"
        liftForKeyboard
        onClose={feedback.close}
      >
        <Feedback dialogId={dialogId} close={feedback.close} />
        <BottomSafeSpacer />
      </BaseModal>
    </HeaderFrame>
  );
}

const styles = StyleSheet.create({
  back: { marginLeft: -20, paddingLeft: 10 },
  title: { flex: 1, marginLeft: 6, color: colors.title },
  entry: { flexDirection: 'row', gap: 3 },
  entryText: { color: colors.text },
});

/*
 * Lists the student's account details and starts changes to them, by navigating to another page
 * or, for avatar and birth date, through a hook. Each hook returns an ask function for its row and
 * layers that have to be rendered beside the scroll view. The rows read the observed store, so a
 * changed value shows without a copy in the page. The phone number is for display only, and so is
 * the birth date once there is one.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { RootNavigation } from '#/navigation/RootNavigation';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useLayer } from '#/ui/layers/useLayer';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Avatar } from './Avatar';
import { DayPicker } from './DayPicker';
import { birthText, maskedNumber } from './profileTexts';
import { UserSettingCell } from './UserSettingCell';
import { useAvatarChange } from './useAvatarChange';

/** The picker has to be gone before the question comes. */
const PICKER_CLOSING = 600;

/** Who the student is, and the way to change it. */
export const UserSettingPage = observer(function UserSettingPage() {
  const { info } = useUserStore();
  const { config } = useAppStore().config;
  const avatar = useAvatarChange();
  const birthDate = useBirthDate();

  // Anything but the number 1 counts as not bound, including a student whose info is absent.
  const isBound = info?.wechat === 1;
  // The row can still be pressed once bound, but then it only says so and doesn't navigate.
  const onBindWX = () => {
    if (isBound) toast.info('您已绑定微信！');
    else RootNavigation.navigate('bindwxpage');
  };

  return (
    <Page title="个人信息">
      <ScrollView style={styles.page}>
        <UserSettingCell
          title="头像"
          right={
            <View style={avatar.isSaving && styles.saving}>
              <Avatar uri={info?.avatar} size={66} />
            </View>
          }
          onPress={avatar.ask}
          style={styles.avatarRow}
        />
        <UserSettingCell
          title="昵称"
          right={
            <Text numberOfLines={1} style={styles.nicker}>
              {info?.nicker}
            </Text>
          }
          onPress={() => RootNavigation.navigate('nickerpage')}
        />
        {Number(config['login-setup']) === 1 && (
          <UserSettingCell
            title="微信"
            right={isBound ? '已绑定' : <Text style={styles.bind}>马上绑定</Text>}
            hasArrow={isBound}
            onPress={onBindWX}
          />
        )}
        <UserSettingCell title="手机号" right={maskedNumber(info?.mobile)} hasArrow={false} />
        <UserSettingCell
          title="出生日期"
          right={info?.birth ? birthText(info.birth) : ''}
          hasArrow={!info?.birth}
          onPress={info?.birth ? undefined : birthDate.ask}
        />
        <UserSettingCell title="收货地址" onPress={() => RootNavigation.navigate('address')} />
      </ScrollView>
      {avatar.layers}
      {birthDate.layers}
    </Page>
  );
});

/** It can be given once, so the student is asked whether it is right. */
function useBirthDate() {
  const { updateBirth } = useUserStore();
  // Kept for the wording of the question alone; what gets saved is the day its callback holds.
  const [birth, setBirth] = useState('');
  const [isDatePickerVisible, setDatePickerVisible] = useState(false);
  const question = useLayer<Question>();

  // Runs in three steps: hide the picker, remember the day for the text, and open the question
  // after PICKER_CLOSING. Nothing is saved before the student confirms; after a cancel the row
  // still has no date and can ask again.
  const handleConfirm = (day: string) => {
    setDatePickerVisible(false);
    setBirth(day);
    // The day is captured here and doesn't come from state, so "2003-05-17" is both what the
    // question was opened for and what updateBirth receives.
    clock.after(PICKER_CLOSING, () => question.open({ onConfirm: () => void updateBirth(day) }));
  };

  // Both parts stay in the tree and are shown by state: the picker by its flag, the question by
  // its layer. That lets the question open after the picker has been hidden.
  const layers = (
    <>
      <DayPicker
        isVisible={isDatePickerVisible}
        onConfirm={handleConfirm}
        onCancel={() => setDatePickerVisible(false)}
      />
      <ModalAlert
        layer={question}
        title="生日信息确认"
        content={`您的生日是${birth}\n生日信息一经填写不可修改`}
        viewStyle={styles.dialog}
      />
    </>
  );
  // Asking only raises the flag; confirming or cancelling the picker lowers it, so the next press
  // can raise it again.
  return { ask: () => setDatePickerVisible(true), layers };
}

/**
 * The nickname's width leaves 100 points for the title and the paddings: with a WIDTH of 390 it
 * gets at most 290, and a longer name is cut to its one line.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  avatarRow: { height: 86 },
  saving: { opacity: 0.4 },
  nicker: {
    maxWidth: WIDTH - 100,
    fontSize: 14,
    lineHeight: 20,
    color: colors.faint,
  },
  bind: { fontSize: 14, lineHeight: 20, color: colors.brand },
  dialog: { width: 300 },
});

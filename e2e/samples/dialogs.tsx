/*
 * Opens the app's dialogs from buttons and writes many of their answers to a log at the top of the
 * page. Some dialogs are bound to a layer from useLayer and appear when its open is called, which
 * for questions also hands over the callbacks. The others are shown or hidden by state kept here,
 * so their callbacks must change that state to close them. note is the common end of the logged
 * callbacks.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { clock } from '#/core/clock';
import { WIDTH } from '#/core/layout';
import { toast } from '#/core/toast';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { FollowAlert, type FollowQuestion } from '#/ui/dialogs/FollowAlert';
import { LoginView } from '#/ui/dialogs/LoginView';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { Wheel } from '#/ui/dialogs/Wheel';
import { useLayer } from '#/ui/layers/useLayer';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

const SOURCES = [
  { id: 'camera', name: '拍照' },
  { id: 'album', name: '从相册选择' },
];
const YEARS = ['2026', '2025', '2024', '2023', '2022', '2021', '2020'].map((year) => `${year}年`);
/**
 * Serves as the short text as it is, repeated 12 times as the long one, and 4 times as the content
 * inside LoginView.
 */
const TIPS = '录取率按近三年的申请结果计算，只统计已经确认的案例。样本少于十个时不显示。';

export function Sample() {
  const [log, setLog] = useState<string[]>([]);
  // Builds on the latest entries instead of the log of one render. useSubmit and the dialogs may
  // call a note from an earlier render, which would otherwise drop entries added since.
  const note = (entry: string) => setLog((entries) => [...entries, entry]);
  // One object for both alerts and FollowAlert, so it has to fit Question as well as
  // FollowQuestion.
  const question = { onConfirm: () => note('确定'), onCancel: () => note('取消') };

  const ask = useLayer<Question>();
  const askLong = useLayer<Question>();
  const sheet = useLayer();
  const unfollow = useLayer<FollowQuestion>();
  const [kind, setKind] = useState<'follow' | 'collect' | 'univFollow'>('follow');
  // Holds the text and decides whether TipsModal is visible: setting a text opens it, clearing the
  // text closes it.
  const [tips, setTips] = useState('');
  const [isPicking, setPicking] = useState(false);
  // An index into YEARS, not a year: 1 is 2025年. The wheel writes to it directly, so confirming
  // and closing the dialog both just hide it, and closing does not bring back the earlier year.
  const [year, setYear] = useState(1);
  // The sleep of 1.5 seconds takes the place of a request and leaves time to see the button's 提交中
  // label. leave comes from useSubmit and is called only after the wait.
  const { submit, isSending } = useSubmit(async (leave) => {
    note('提交');
    await clock.sleep(1500);
    leave();
  });

  return (
    <Page title="对话框">
      <ScrollView>
        <Text aria-label="记录">{log.join(', ')}</Text>
        <Case name="ModalAlert">
          <Button label="删除" onPress={() => ask.open(question)} />
          <Button label="注销" onPress={() => askLong.open(question)} />
        </Case>
        <Case name="BaseModal, Wheel, TipsModal">
          <Button label="年份" onPress={() => setPicking(true)} />
          <Text>{YEARS[year]}</Text>
          <Button label="短说明" onPress={() => setTips(TIPS)} />
          <Button label="长说明" onPress={() => setTips(TIPS.repeat(12))} />
        </Case>
        <Case name="ActionSheet">
          <Button label="头像" onPress={() => sheet.open()} />
        </Case>
        <Case name="FollowAlert">
          <View style={styles.row}>
            {(['follow', 'collect', 'univFollow'] as const).map((one) => (
              <Button
                key={one}
                label={one}
                onPress={() => {
                  // The kind reaches FollowAlert as a prop while the callbacks travel with open,
                  // so one press has to set both.
                  setKind(one);
                  unfollow.open(question);
                }}
              />
            ))}
          </View>
        </Case>
        <Case name="LoginView">
          <LoginView onPress={() => toast.info('登录')}>
            <Text style={styles.secret}>{TIPS.repeat(4)}</Text>
          </LoginView>
        </Case>
        <Case name="useSubmit">
          <TextInput placeholder="姓名" style={styles.input} />
          <Button label={isSending ? '提交中' : '提交'} onPress={submit} />
        </Case>
      </ScrollView>

      <ModalAlert layer={ask} content="确定要删除吗？" />
      <ModalAlert
        layer={askLong}
        title="注销账号"
        content="注销后，您的选校清单、收藏和积分都会清空，并且不能恢复。"
        ok="我知道了"
        showCancelBtn={false}
        maskClosable={false}
        hideCallBack
        viewStyle={{ width: 300 }}
        textStyle={{ fontSize: 15, lineHeight: 22 }}
      />
      <BaseModal
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        onConfirm={() => setPicking(false)}
      >
        <Wheel options={YEARS} index={year} onIndex={setYear} />
      </BaseModal>
      <TipsModal
        modalVisible={tips !== ''}
        title="录取率说明"
        desc={tips}
        onClose={(isDismissed) => {
          // The log shows which value the dialog passed for each way of closing it. Clearing the
          // text afterwards is what hides the dialog.
          note(String(isDismissed));
          setTips('');
        }}
      />
      <ActionSheet
        layer={sheet}
        title="更换头像"
        action={SOURCES}
        onSelect={({ name }, index) => note(`${index} ${name}`)}
        onCancel={() => note('已关闭')}
      />
      <FollowAlert layer={unfollow} kind={kind} univCount={3} />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  secret: { width: WIDTH, padding: 14, lineHeight: 22 },
  input: { height: 44, margin: 6, paddingHorizontal: 12, backgroundColor: '#F7F9FC' },
});

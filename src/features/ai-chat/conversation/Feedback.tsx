import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aiPickApi } from '#/api/catalogue';
import { BaseStyle, PD_14 } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { openContactLink } from '#/ui/detail/openContactLink';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { Button } from '../Button';
import type { Id } from '../records';
import { Tick } from '../Tick';

const LONGEST = 300;
const CONTACT = 18;

/** A report of a problem with this dialog. */
export function Feedback({ dialogId, close }: { dialogId: Id; close: () => void }) {
  const [feed_back, setText] = useState('');
  const [acceptsVisit, setAcceptsVisit] = useState(false);
  const [isSent, setSent] = useState(false);
  useEffect(() => (isSent ? clock.after(1_000, close) : undefined), [isSent, close]);

  const { submit } = useSubmit(async () => {
    // An input method may hand over more than the field allows.
    if (feed_back.length > LONGEST) return toast.text('反馈内容不超过300字');
    const { code, message } = await aiPickApi.saveDialogFeedback({
      dialog_id: dialogId,
      feed_back,
      visits_accepted: Number(acceptsVisit),
    });
    toast.text(code === 0 ? '反馈成功！' : message);
    setSent(code === 0);
  });

  return (
    <View style={styles.body}>
      <View style={styles.box}>
        <TextInput
          multiline
          maxLength={LONGEST}
          value={feed_back}
          onChangeText={setText}
          placeholder="我们非常重视您的建议"
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          style={styles.field}
        />
        <Text style={[BaseStyle.f12, styles.counter]}>{`${feed_back.length}/${LONGEST}`}</Text>
      </View>
      <Touchable
        role="checkbox"
        aria-checked={acceptsVisit}
        onPress={() => setAcceptsVisit(!acceptsVisit)}
        style={styles.visit}
      >
        <Tick checked={acceptsVisit} />
        <Text style={[BaseStyle.f14, styles.visitText]}>愿意接受回访</Text>
      </Touchable>
      <Button label="确定" disabled={isSent} onPress={submit} />
      <Touchable onPress={() => openContactLink(CONTACT)} style={styles.link}>
        <Text style={[BaseStyle.f14, BaseStyle.baseColor]}>找人工反馈</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: PD_14 },
  box: { height: 114, padding: 10, borderRadius: radii.m, backgroundColor: colors.page },
  field: {
    flex: 1,
    padding: 0,
    fontSize: 14,
    color: colors.title,
    textAlignVertical: 'top',
  },
  counter: { color: colors.faint, textAlign: 'right' },
  visit: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 14,
  },
  visitText: { color: colors.text },
  link: { alignSelf: 'center', padding: 14 },
});

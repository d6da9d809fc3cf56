/*
 * Collects reasons and a free text on why an answer was disliked. Chips and text field write into
 * two states here, and submitting hands both to the caller in one object. Sending them and closing
 * the dialog are the caller's part.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { toggle } from '#/filters/frame/chosen';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import type { LayerControl } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { Button } from '../Button';
import { Chips } from '../Chips';

/**
 * The values, not the titles, are what gets submitted.
 */
const REASONS = [
  { value: 1, title: '推荐没有帮助' },
  { value: 2, title: '成功率不准确' },
  { value: 3, title: '推荐理由不合理' },
  { value: 4, title: '回答问题卡顿' },
  { value: 9, title: '其它' },
];

/**
 * The key holds the picked values in one text, joined by commas as the chips expect; the reason is
 * what was typed and may be empty.
 */
export type Dislike = { unlike_reason_key: string; unlike_reason: string };

type Props = { layer: LayerControl; onSubmit: (dislike: Dislike) => unknown };

/** Why an answer didn't please. What was picked and typed is still there at the next opening. */
export function FeedBackModal({ layer, onSubmit }: Props) {
  // Both states live outside the dialog's content, so they last as long as this component stays
  // mounted, whether the dialog is open or not.
  const [unlike_reason_key, setKeys] = useState('');
  const [unlike_reason, setText] = useState('');
  // At least one reason is required: with an empty key a toast appears and the caller hears
  // nothing, even if text was typed.
  const submit = () =>
    unlike_reason_key
      ? onSubmit({ unlike_reason_key, unlike_reason })
      : toast.error('请选择反馈理由');

  // The field isn't controlled. It takes the stored text as its default when it mounts and from
  // then on only reports changes.
  return (
    <BaseModal
      isVisible={layer.isOpen}
      title="你的反馈将帮助小澜优化"
      lockName="ai-dislike"
      liftForKeyboard
      onClose={layer.close}
    >
      <View style={styles.body}>
        <Chips
          options={REASONS}
          chosen={unlike_reason_key}
          perRow={3}
          onPress={({ value }) => setKeys(toggle(unlike_reason_key, value))}
        />
        <TextInput
          multiline
          defaultValue={unlike_reason}
          onChangeText={setText}
          placeholder="跟小澜说说选校方案不满意的原因吧，小澜会抓紧优化"
          style={styles.field}
        />
        <Button label="提交" size={14} onPress={submit} />
      </View>
      <BottomSafeSpacer />
    </BaseModal>
  );
}

/**
 * The body has a fixed height, and the field takes what chips and button leave of it. Android
 * would centre multiline text vertically without the last setting.
 */
const styles = StyleSheet.create({
  body: { height: 306, gap: 12, padding: PD_14 },
  field: {
    flex: 1,
    padding: 10,
    borderRadius: radii.s,
    fontSize: 12,
    color: colors.title,
    backgroundColor: colors.page,
    textAlignVertical: 'top',
  },
});

/*
 * Shows a sheet from below in which a student can write a comment, and hands the text to `onSend`.
 * The sheet doesn't close itself but asks its parent to: `onDismiss` when the student leaves it,
 * `onEnd` after a comment was accepted or when nobody has touched it for ten seconds. The text and
 * the touched flag live in the inner form.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';

/**
 * The two ways of closing are kept apart so that the parent can treat a student's own closing
 * differently from one that just happens.
 */
type FormProps = {
  /** Answers whether the server has it. */
  onSend: (comment: string) => Promise<boolean>;
  /** The student closes it. */
  onDismiss: () => void;
  /** It closes by itself, after a comment or without one. */
  onEnd: () => void;
};

const TITLE = '请填写您的意见反馈';
/**
 * In characters as `length` counts them, where an emoji can take two. 300 pass and 301 don't.
 */
const LONGEST = 300;
/** Who doesn't touch the sheet isn't kept from the page. */
const PATIENCE = 10_000;
/**
 * Milliseconds for which the sheet stays after the thanks.
 */
const THANKS = 500;

export const CommentSheet = ({ isOpen, ...form }: FormProps & { isOpen: boolean }) => (
  <Layer isOpen={isOpen} motion="rise" liftForKeyboard onBack={form.onDismiss}>
    <CommentForm {...form} />
  </Layer>
);

function CommentForm({ onSend, onDismiss, onEnd }: FormProps) {
  const [text, setText] = useState('');
  const [isTouched, setTouched] = useState(false);
  // Lets the timer call the newest `onEnd` without depending on it. As a dependency, a new
  // function from the parent would start the ten seconds over.
  const end = useEffectEvent(onEnd);
  // The first touch reruns the effect, which cancels the timer. The flag isn't set back, so a
  // student who pauses while writing isn't cut off.
  useEffect(() => (isTouched ? undefined : clock.after(PATIENCE, () => end())), [isTouched]);

  const { submit } = useSubmit(async () => {
    if (text.length > LONGEST) return toast.info(`不超过${LONGEST}字`);
    if (!text) return toast.info(TITLE);
    // If the server doesn't have it, the sheet stays open with its text, and the student can press
    // again.
    if (!(await onSend(text))) return;
    toast.info('感谢您的反馈');
    await clock.sleep(THANKS);
    onEnd();
  });

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text style={styles.title}>{TITLE}</Text>
        <Touchable aria-label="关闭" onPress={onDismiss} style={styles.close}>
          <X size={22} color={colors.text} />
        </Touchable>
      </View>
      <View style={styles.field}>
        <TextInput
          multiline
          maxLength={LONGEST}
          placeholder="我们非常重视您的建议"
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          value={text}
          onFocus={() => setTouched(true)}
          onChangeText={(next) => {
            // Text can change without a focus event, as it does in the tests, and has to stop the
            // timer as well.
            setTouched(true);
            setText(next);
          }}
          style={styles.input}
        />
        <Text style={styles.count}>
          {text.length}/{LONGEST}
        </Text>
      </View>
      <Touchable onPress={() => submit()} style={styles.confirm}>
        <Text style={styles.confirmText}>确定</Text>
      </Touchable>
      <BottomSafeSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: PD_14,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  header: { height: 48, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  close: { position: 'absolute', right: 0, height: 48, justifyContent: 'center' },
  field: { padding: 12, borderRadius: radii.m, backgroundColor: colors.page },
  input: {
    height: 96,
    padding: 0,
    fontSize: 14,
    lineHeight: 21,
    textAlignVertical: 'top',
    color: colors.title,
  },
  count: { fontSize: 12, lineHeight: 17, textAlign: 'right', color: colors.faint },
  confirm: {
    height: 44,
    marginVertical: PD_14,
    borderRadius: 22,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  confirmText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});

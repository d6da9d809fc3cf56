/*
 * Puts the satisfaction question under an answer and sends the verdict to the server. The thumb up
 * submits at once, while the thumb down opens a modal that submits through the same function.
 * Whether that function receives a dislike decides which kind of feedback is sent. Once a verdict
 * counts as given, the whole row disappears, the modal with it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aiPickApi } from '#/api/catalogue';
import { BaseStyle } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { ThumbsDown, ThumbsUp } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { Id } from '../records';
import { type Dislike, FeedBackModal } from './FeedBackModal';

/** Asks what the student thinks of an answer, once in a visit. */
export function Satisfaction({ answerId: dialog_did }: { answerId: Id }) {
  // Lives in this mount alone, so mounting the answer again brings the question back.
  const [isRated, setRated] = useState(false);
  const sheet = useLayer();

  // The two orders of the fields are the server's: the sign depends on them.
  const { submit: rate } = useSubmit(async (_leave, dislike?: Dislike) => {
    // The thumb up calls rate() with no argument; the modal passes the chosen reason.
    if (!dislike) {
      await aiPickApi.addfeedback({
        dialog_did,
        is_like: 1,
        unlike_reason: '',
        unlike_reason_key: '',
      });
      return setRated(true);
    }
    const { unlike_reason_key, unlike_reason } = dislike;
    const { code } = await aiPickApi.addfeedback({
      dialog_did,
      is_like: 2,
      unlike_reason_key,
      unlike_reason,
    });
    // Code 0 is success. Any other code leaves the row standing, so the student can try once more.
    toast.info(code === 0 ? '感谢您的反馈' : '反馈失败');
    if (code === 0) setRated(true);
  });

  if (isRated) return null;
  return (
    <View style={styles.row}>
      <Text style={[BaseStyle.f12, styles.question]}>对该方案是否满意？</Text>
      <Touchable aria-label="满意" onPress={() => void rate()} style={styles.thumb}>
        <ThumbsUp size={17} strokeWidth={1.75} color={colors.faint} />
      </Touchable>
      <View style={styles.divider} />
      <Touchable aria-label="不满意" onPress={() => sheet.open()} style={styles.thumb}>
        <ThumbsDown size={17} strokeWidth={1.75} color={colors.faint} />
      </Touchable>
      <FeedBackModal layer={sheet} onSubmit={rate} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4, marginBottom: -8 },
  question: { color: colors.faint },
  thumb: { padding: 10 },
  divider: { width: 1, height: 12, backgroundColor: colors.line },
});

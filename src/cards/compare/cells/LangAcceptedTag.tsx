/*
 * Draws a small tag that says whether a test is accepted. `isAccepted` picks one of two fixed
 * looks, which brings picture, word, text colour and ground together, so they cannot disagree.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';

/**
 * `icon` becomes part of the picture's file name, and `word` goes before the test's name: 接受 with
 * 雅思 reads 接受雅思申请.
 */
const ACCEPTED = { icon: 'accepted', word: '接受', color: '#11C174', ground: '#E9FBF1' };
const REFUSED = { icon: 'not-accepted', word: '不接受', color: '#B5B6BC', ground: '#EDEDED' };

/** Whether a programme takes the test that `type` names. */
export function LangAcceptedTag({ type, isAccepted }: { type: string; isAccepted: boolean }) {
  const { icon, word, color, ground } = isAccepted ? ACCEPTED : REFUSED;
  return (
    <View style={[styles.tag, { backgroundColor: ground }]}>
      <AwaitedPicture path={`orv-app/univ-list/icon-lang-${icon}.png`} style={styles.icon} />
      <Text style={[styles.text, { color }]}>{`${word}${type}申请`}</Text>
    </View>
  );
}

const styles = createAdaptiveStyleSheet({
  tag: { flexDirection: 'row', maxWidth: '100%', minHeight: 16, borderRadius: 2 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, paddingHorizontal: 3, fontSize: 10, lineHeight: 16 },
});

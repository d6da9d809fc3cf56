import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MeasuredText } from '#/ui/text/MeasuredText';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { cutText } from './cardRules';

/** At most `num` lines, with 详情 at the end of the last. It is cut once: its own cut must not cut it again. */
export function DetailDesc({ desc, num }: { desc?: string | null; num: number }) {
  const [{ text }, setShown] = useState({ text: desc ?? '', isMeasured: false });
  const onLines = (lines: string[]) =>
    setShown((shown) =>
      shown.isMeasured
        ? shown
        : { text: lines.length > num ? cutText(lines, num) : shown.text, isMeasured: true },
    );
  return (
    <MeasuredText onLines={onLines} style={styles.text}>
      {text}
      <Text style={styles.link}> 详情</Text>
    </MeasuredText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 21, textAlign: 'justify', color: colors.text },
  link: { color: '#1E88FB' },
});

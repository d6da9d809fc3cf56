import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { reasonLines } from './reasonLines';

export const MarkDown = ({ content }: { content: string }) =>
  reasonLines(content).map(({ before, label, after }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: lines are only ever added at the end
    <Text key={index} style={styles.line}>
      {before}
      {label && <Text style={styles.label}>{label}</Text>}
      {after}
    </Text>
  ));

const styles = createAdaptiveStyleSheet({
  line: { minHeight: 12, fontSize: 13, lineHeight: 18, color: '#303030' },
  label: { fontSize: 14, fontWeight: '700' },
});

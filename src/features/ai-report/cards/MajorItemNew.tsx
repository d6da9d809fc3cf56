/*
 * Shows a programme as a tall touchable card: names beside the success rate, then tags, a strip of
 * facts, a line on peers and a bar with the call to action. programmeFacts and peersLine prepare
 * the contents from the same data; the card arranges them and hands each fact to MajorInfoValue,
 * which decides how value and unit appear.
 */
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { Action, frames, type ProgrammeCardProps, ProgrammeNames, Tags } from './cardParts';
import { GearPosition } from './GearPosition';
import { type Fact, peersLine, programmeFacts } from './programmeFacts';

/**
 * `onClick` is called without the press event. Fact labels serve as keys, so they must differ
 * within one programme. Each column after the first draws a line at its left, so three facts would
 * get two dividers.
 */
export function MajorItemNew({ data, mode = 1, onClick }: ProgrammeCardProps) {
  // May be empty, and then the card has no such line.
  const peers = peersLine(data);
  return (
    <Touchable onPress={() => onClick()} style={mode === 2 ? frames.boxed : frames.ruled}>
      <PlainView style={frames.row}>
        <PlainView style={frames.grow}>
          <ProgrammeNames data={data} mode={mode} isNew />
        </PlainView>
        <GearPosition data={data} paleRush="#FFEEE5" />
      </PlainView>
      <Tags data={data} isOutlined />
      <PlainView style={styles.strip}>
        {programmeFacts(data).map((fact, index) => (
          <PlainView key={fact.label} style={[styles.column, index > 0 && styles.divided]}>
            <PlainText numberOfLines={1} style={styles.label}>
              {fact.label}
            </PlainText>
            <MajorInfoValue {...fact} isSmall={mode === 2} />
          </PlainView>
        ))}
      </PlainView>
      {peers && (
        <PlainText style={styles.peers}>
          {peers.before}
          <PlainText style={styles.count}> {peers.count} </PlainText>
          {peers.after}
        </PlainText>
      )}
      <Action isBar>查看申请要求</Action>
    </Touchable>
  );
}

/**
 * The value is hidden only when it is '' and there is a unit, so a fact can consist of its unit
 * alone; with both empty, "/" is shown. Prose is small and regular, other values are bold. This
 * const may stand below the component that uses it because it is read on rendering, after the
 * module has run.
 */
const MajorInfoValue = ({ value, unit, isProse, isSmall }: Fact & { isSmall: boolean }) => (
  <PlainView style={styles.cell}>
    {(value !== '' || unit === '') && (
      <PlainText
        numberOfLines={1}
        style={[styles.value, (isSmall || isProse) && styles.small, !isProse && styles.bold]}
      >
        {value || '/'}
      </PlainText>
    )}
    {unit !== '' && (
      <PlainText numberOfLines={1} style={styles.unit}>
        {unit}
      </PlainText>
    )}
  </PlainView>
);

/**
 * The fixed height of `cell` keeps the columns level whatever the text size. Value and unit may
 * both shrink and are held to one line, so long text is cut instead of running into the next
 * column.
 */
const styles = createAdaptiveStyleSheet({
  strip: {
    flexDirection: 'row',
    marginTop: 10,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  column: { flex: 1, paddingHorizontal: 6 },
  divided: { borderLeftWidth: 0.5, borderLeftColor: '#DDE3EE' },
  label: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.faint },
  cell: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 3,
    height: 22,
  },
  value: { flexShrink: 1, fontSize: 14, color: colors.title },
  small: { fontSize: 12 },
  bold: { fontWeight: '700' },
  unit: { flexShrink: 1, fontSize: 11, color: colors.text },
  peers: { marginTop: 8, fontSize: 12, lineHeight: 18, color: colors.text },
  count: { fontWeight: '600', color: colors.accent },
});

/*
 * Draws one document as a row: cover, title and a last line that depends on `record`. An exchanged
 * document shows its time and page count, and one on offer shows its type and price in points.
 */
import { StyleSheet } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { FileText } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors, radii, spaces } from '#/ui/theme';
import { DocCover } from './DocCover';
import type { DocExchangeEntry, DocSummary } from './records';

type Props = {
  /**
   * Both shapes at once, so one row serves the two kinds of list. `pay_at` is read only when
   * `record` is set.
   */
  data: DocSummary & DocExchangeEntry;
  /** Says when it was exchanged, not what it costs. */
  record?: boolean;
  onPress: () => void;
};

/**
 * Missing pages or points are shown as 0, while a missing type leaves its label out. `Boolean`
 * matters there: an empty string would otherwise be rendered itself, outside a text element.
 */
export function DocItem({ data, record = false, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.row, BaseStyle.bottomLine]}>
      <DocCover uri={data.cover} />
      <PlainView style={styles.texts}>
        <PlainText numberOfLines={2} style={styles.title}>
          {data.title}
        </PlainText>
        {record ? (
          <PlainView style={BaseStyle.row}>
            <PlainText style={[styles.small, styles.time]}>{data.pay_at} 兑换</PlainText>
            <FileText size={13} color={colors.faint} />
            <PlainText style={styles.small}> {data.page ?? 0}页</PlainText>
          </PlainView>
        ) : (
          <PlainView style={BaseStyle.row}>
            {Boolean(data.doc_type) && (
              <PlainText numberOfLines={1} style={[styles.small, styles.type]}>
                {data.doc_type}
              </PlainText>
            )}
            <PlainText style={styles.price}>
              {data.points ?? 0}
              <PlainText style={styles.small}> 积分</PlainText>
            </PlainText>
          </PlainView>
        )}
      </PlainView>
    </Touchable>
  );
}

/**
 * The type may shrink and is cut to one line, so a long one gives way to the price. The price's
 * automatic left margin keeps it at the right edge even when there is no type.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.m, marginHorizontal: PD_20, paddingVertical: spaces.l },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '500', color: colors.title },
  small: { fontSize: 12, lineHeight: 20, fontWeight: '400', color: colors.faint },
  time: { flex: 1 },
  type: {
    flexShrink: 1,
    paddingHorizontal: spaces.s,
    borderRadius: radii.l,
    overflow: 'hidden',
    backgroundColor: '#F3F4F6',
  },
  price: {
    marginLeft: 'auto',
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: colors.danger,
  },
});

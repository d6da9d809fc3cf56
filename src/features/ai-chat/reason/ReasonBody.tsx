import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ListFoot } from '#/ui/lists/ListFoot';
import { RetryFooter } from '#/ui/lists/RetryFooter';
import { restsNearEnd } from '#/ui/scroll/restsNearEnd';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Id } from '../records';
import { CaseItemV2 } from './CaseItemV2';
import { MarkDown } from './MarkDown';
import type { Explanation, Figures } from './ReasonSheet';
import type { Reason } from './reasonStream';

const NOTE =
  '*依据英国《信息自由法》，公民享有向公共机构索取记录信息的权利。该数据为Orvane留学通过官方问询平台联系英国各院校招生办公室所获的申请与录取数据。';
const COLUMNS = ['年份', '申请数', '录取数', '录取率'];

/** Without children it is only the head of a card, which the list's rows continue. */
const Card = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={[styles.card, !!children && styles.whole]}>
    <View style={styles.heading}>
      <View style={styles.bar} />
      <Text style={styles.title}>{title}</Text>
    </View>
    {children}
  </View>
);

/** By itself, so that a frame of the stream draws nothing else anew. */
const GrowingReason = observer(function GrowingReason({
  reason,
  onRetry,
}: {
  reason: Reason;
  onRetry: () => void;
}) {
  return (
    <View style={styles.reason}>
      <MarkDown content={reason.text} />
      {reason.hasFailed && <RetryFooter onPress={onRetry} />}
    </View>
  );
});

const Row = ({ cells, isHead }: { cells: unknown[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.headRow]}>
    {COLUMNS.map((name, index) => (
      <Text key={name} style={styles.cell}>
        {String(cells[index] || '/')}
      </Text>
    ))}
  </View>
);

const cellsOf = ({ particular_year, apply_count_cn, admission_count_cn, pass_rate }: Figures) => [
  particular_year,
  apply_count_cn,
  admission_count_cn,
  Number(pass_rate) && `${pass_rate}%`,
];

type Props = { shown: Explanation; onCase: (id: Id) => void; onRetry: () => void };

export const ReasonBody = observer(function ReasonBody({
  shown: { reason, figures, cases },
  onCase,
  onRetry,
}: Props) {
  const place = useRef({ offset: 0, contentHeight: 0, viewHeight: 1 });
  const { phases } = useScrollPhases<FlatList>({
    onSettled() {
      if (restsNearEnd(place.current, 60)) void cases.more();
    },
  });
  const { items } = cases;

  return (
    <FlatList
      {...phases}
      data={items}
      keyExtractor={({ id_news }, index) => `${id_news}/${index}`}
      renderItem={({ item }) => (
        <View style={styles.caseRow}>
          <CaseItemV2 data={item} onPress={onCase} />
        </View>
      )}
      initialNumToRender={4}
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        place.current = {
          offset: contentOffset.y,
          contentHeight: contentSize.height,
          viewHeight: layoutMeasurement.height,
        };
      }}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <>
          <Card title="推荐理由">
            <GrowingReason reason={reason} onRetry={onRetry} />
          </Card>
          {figures.length > 0 && (
            <Card title="英国申录数据">
              <Row cells={COLUMNS} isHead />
              {figures.map((year) => (
                <Row key={year.particular_year} cells={cellsOf(year)} />
              ))}
              <Text style={styles.note}>{NOTE}</Text>
            </Card>
          )}
          {items.length > 0 && <Card title="成功案例" />}
        </>
      }
      ListFooterComponent={<ListFoot list={cases} />}
    />
  );
});

const styles = createAdaptiveStyleSheet({
  content: { paddingHorizontal: 14, paddingBottom: 14 },
  card: {
    paddingHorizontal: 12,
    borderTopLeftRadius: radii.m,
    borderTopRightRadius: radii.m,
    backgroundColor: colors.white,
  },
  whole: { marginBottom: 10, paddingBottom: 12, borderRadius: radii.m },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44 },
  bar: { width: 4, height: 12, borderRadius: 2, backgroundColor: colors.brand },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  reason: { minHeight: 280 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: '#F1F2F4' },
  headRow: { backgroundColor: '#F1F6FF' },
  cell: { flex: 1, fontSize: 13, lineHeight: 34, color: colors.title, textAlign: 'center' },
  note: { marginTop: 8, fontSize: 10, lineHeight: 15, color: colors.faint },
  caseRow: { paddingHorizontal: 12, paddingBottom: 10, backgroundColor: colors.white },
});

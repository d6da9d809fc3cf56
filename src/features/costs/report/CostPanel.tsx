/*
 * Breaks the report's cost down for one of two tabs, the study period or the preparation before
 * it. `slicesOf` turns the report and the chosen tab into one list, which feeds the ring, the
 * legend and the item rows, so all three agree in order and colour. The subtotal in the ring is
 * taken from the report and not summed from the slices. The chosen tab is the only state, and it
 * survives a change of report.
 */
import { Fragment, useMemo, useState } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CostPicture } from '../CostPicture';
import { palette } from '../palette';
import type { CostReport } from '../records';
import { CostRing } from './CostRing';
import { DashedDivider } from './DashedDivider';
import { type CostSlice, type CostTab, slicesOf } from './slices';

/**
 * The ids serve twice: as the CostTab given to `slicesOf` and as the stem of picture names. The
 * active study tab, for instance, uses study_cost_bg and study_cost_active, the inactive one
 * study_cost.
 */
const TABS = [
  { id: 'study', words: '留学期间费用' },
  { id: 'plan', words: '准备与行前费用' },
] as const;

/** What the study period and the preparation cost, item by item. */
export function CostPanel({ report }: { report: CostReport }) {
  const [tab, setTab] = useState<CostTab>('study');
  // The memo is more than a saving: CostRing ends its highlight when it receives another array, so
  // a list rebuilt on each render would lose the pressed slice.
  const slices = useMemo(() => slicesOf(report, tab), [report, tab]);
  const isStudy = tab === 'study';
  // Only study costs span several years. A value of 12 in a two-year report reads 12.0万（2年）, and
  // on the other tab just 12.0万.
  const years = isStudy && isSet(report.edu_year) ? `（${report.edu_year}年）` : '';

  // Rows are keyed by position, which suits a list that is replaced as a whole and whose rows hold
  // no state. An item without an icon gets the money bag instead.
  return (
    <View style={styles.panel}>
      <CostPicture name="result_cost_yellow" style={styles.decoration} />
      <View role="tablist" style={styles.row}>
        {TABS.map(({ id, words }) => (
          <Touchable
            key={id}
            role="tab"
            aria-label={words}
            aria-selected={id === tab}
            activeOpacity={1}
            onPress={() => setTab(id)}
            style={styles.tab}
          >
            {id === tab && <CostPicture name={`${id}_cost_bg`} />}
            <CostPicture
              name={`${id}_cost${id === tab ? '_active' : ''}`}
              style={styles.tabWords}
            />
          </Touchable>
        ))}
      </View>
      <View style={[styles.body, isStudy ? styles.underLeftTab : styles.underRightTab]}>
        <CostRing
          slices={slices}
          subtotal={(isStudy ? report.tuition_fee : report.prepare_fee) || ''}
        />
        <Legend slices={slices} />
        {slices.map(({ icon, label, value, desc }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two items may have one id
          <Fragment key={index}>
            {index > 0 && <DashedDivider />}
            <View style={styles.item}>
              <View style={styles.row}>
                {icon ? (
                  <CostPicture name={icon} style={styles.icon} />
                ) : (
                  <Text style={styles.moneyBag}>💰</Text>
                )}
                <Text style={styles.label}>{label}</Text>
                <Text style={styles.amount}>{`${value.toFixed(1)}万${years}`}</Text>
              </View>
              {desc ? <Text style={styles.desc}>{desc}</Text> : null}
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * The colour is the key within a row, so up to three neighbouring slices must differ in colour.
 */
function Legend({ slices }: { slices: readonly CostSlice[] }) {
  // Each start opens a row of three: seven slices give 0, 3 and 6, hence rows of three, three and
  // one.
  const starts = slices.map((_, index) => index).filter((index) => index % 3 === 0);
  return (
    <View style={styles.legend}>
      {starts.map((start) => (
        <View key={start} style={styles.legendRow}>
          {slices.slice(start, start + 3).map(({ color, label }) => (
            <View key={color} style={styles.row}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text style={styles.legendText}>{label}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Of the panel's top margin of 50, the strip hanging out of the budget card takes 36. The body
 * slides 3.5 under the tabs and loses its rounding on the side of the active tab, so that the two
 * look like one sheet.
 */
const styles = createAdaptiveStyleSheet({
  panel: { marginTop: 50, marginHorizontal: 14, borderRadius: 14, backgroundColor: colors.white },
  decoration: { position: 'absolute', width: 347, height: 70 },
  row: { flexDirection: 'row', alignItems: 'center' },
  tab: { flex: 1, height: 50, justifyContent: 'center', alignItems: 'center' },
  tabWords: { width: 140, height: 30 },
  body: {
    marginTop: -3.5,
    paddingTop: 38,
    paddingHorizontal: 16,
    paddingBottom: 6,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  underLeftTab: { borderTopLeftRadius: 0 },
  underRightTab: { borderTopRightRadius: 0 },
  legend: { gap: adaptW(8), marginVertical: 12 },
  legendRow: { flexDirection: 'row', justifyContent: 'center', gap: adaptW(24) },
  dot: { width: 11, height: 11, marginRight: 5, borderRadius: 3 },
  legendText: { fontSize: 12, lineHeight: 17, color: palette.ink },
  item: { paddingVertical: 14 },
  icon: { width: 16, height: 16 },
  moneyBag: { minWidth: 16, fontSize: 13, lineHeight: 16 },
  label: {
    flex: 1,
    marginLeft: 6,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: palette.ink,
  },
  amount: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: palette.orange },
  desc: { marginTop: 5, fontSize: 12, lineHeight: 18, color: palette.faint },
});

/*
 * Draws one report as a card in a list and opens its page on a press. `REPORT_ROWS` bundles the
 * key, the renderer and the paging threshold, so that each list of reports spreads the same props
 * and rows behave alike. The press is recorded before the route changes.
 */
import { memo } from 'react';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { BaseStyle, createAdaptiveStyleSheet } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import { footerRecord } from '#/ui/detail/footerRecord';
import { MapPin } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';

/**
 * Only `report_id` is certain to be there. The texts may be null and then leave their line empty,
 * while the two figures go through `figure`.
 */
export type ReportListItem = {
  report_id: Id;
  title?: string | null;
  univ_ename?: string | null;
  pic?: string | null;
  news_count?: number | string | null;
  /** Per cent. */
  pass_rate?: number | string | null;
  applycountry?: string | null;
};

/**
 * Zero, null, an empty string and text that is no number all show as '--'. Otherwise the value is
 * shown as it came: '85' stays '85', and '85%' would give '--' because `Number` makes it NaN.
 */
const figure = (value?: number | string | null) => (Number(value) ? value : '--');

/**
 * The address is built from the prefix at the time of the press, and the id goes both into it and
 * into the record.
 */
function openPage(id: Id) {
  footerRecord({ pageId: PageNames.Reportlist })(ClickTypes.ReportDetail, { related_id: id });
  newRouteTo(`${IntegralUrlPrefix()}/admissionReport?id=${id}&showLoading=false`);
}

/**
 * `memo` compares the `value` prop by reference, so a row is drawn again only for a new object. A
 * change made inside an existing item would not show.
 */
const ReportItemNew = memo(function ReportItemNew({ value }: { value: ReportListItem }) {
  // The address is also the picture's key, so a row that gets another address mounts a new picture
  // and doesn't reuse the state of the old one.
  const uri = value.pic ?? '';
  return (
    <PlainView style={styles.ground}>
      <Touchable
        onPress={() => openPage(value.report_id)}
        style={[styles.card, BaseStyle.bottomLine]}
      >
        <PlainView style={BaseStyle.row}>
          <PlainView style={styles.names}>
            <PlainText numberOfLines={1} style={styles.title}>
              {value.title}
            </PlainText>
            <PlainText numberOfLines={1} style={styles.faint}>
              {value.univ_ename}
            </PlainText>
          </PlainView>
          <CacheImage key={uri} source={{ uri }} resizeMode="contain" style={styles.logo} />
        </PlainView>
        <PlainView style={BaseStyle.row}>
          <PlainText style={styles.faint}>
            案例总数 <PlainText style={styles.count}>{figure(value.news_count)}</PlainText>
          </PlainText>
          <PlainText style={[styles.faint, styles.second]}>
            录取率 <PlainText style={styles.rate}>{figure(value.pass_rate)}%</PlainText>
          </PlainText>
          <MapPin size={12} color={colors.faint} />
          <PlainText style={[styles.faint, styles.place]}>{value.applycountry}</PlainText>
        </PlainView>
      </Touchable>
    </PlainView>
  );
});

/** For the lists of reports: `<PagedList {...REPORT_ROWS}>`. */
export const REPORT_ROWS = {
  // The id is the row's identity, so two rows with the same `report_id` in one list would clash.
  keyOf: ({ report_id }: ReportListItem) => report_id,
  // Defined once in the module, so the function stays the same from render to render and gives a
  // list no reason to draw its rows again.
  renderItem: ({ item }: { item: ReportListItem }) => <ReportItemNew value={item} />,
  onEndReachedThreshold: 0.5,
};

/**
 * `ground` paints the side margins and `card` lies inside them, so the bottom line of a card
 * doesn't reach the edges of the screen.
 */
const styles = createAdaptiveStyleSheet({
  ground: { paddingHorizontal: 20, backgroundColor: colors.white },
  card: { gap: 8, paddingVertical: 14 },
  names: { flex: 1, gap: 4, marginRight: 12 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  faint: { fontSize: 12, lineHeight: 18, color: colors.faint },
  logo: {
    width: 44,
    height: 44,
    borderWidth: 0.5,
    borderColor: colors.line,
    borderRadius: radii.s,
  },
  count: { fontSize: 14, fontWeight: '600', color: colors.brand },
  second: { flex: 1, marginLeft: 16 },
  rate: { fontSize: 14, fontWeight: '600', color: '#F2711C' },
  place: { marginLeft: 3 },
});

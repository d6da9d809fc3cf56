/*
 * Draws one programme of the picker as a checkbox beside a larger area that opens it. The two
 * touchables are siblings, so a tap on the box doesn't also open the programme. Text for the tags
 * and the place is tidied first, because the fields may be missing or repeat each other. The row
 * keeps no state: the tick comes from outside, and both taps hand the whole row back.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { fullName } from '#/cards/compare/records';
import { adaptW, PD_14, WIDTH } from '#/core/device/layout';
import { Tick } from '#/filters/frame/Tick';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import type { Choice } from './selection';

/**
 * The toggle puts the row itself into the selection, so these extra fields travel along with the
 * three of `Choice`.
 */
export type PkRecordItem = Choice & {
  univ_logo?: string | null;
  major_ename?: string | null;
  cname_cate?: string | null;
  major_detail_name?: string | null;
  cname_schl?: string | null;
  flag?: string | null;
  country_name?: string | null;
  city?: string | null;
  edu_years?: string | null;
  edu_fee?: string | null;
};

/**
 * For the memo to spare a row, its `row` and both handlers must stay the same objects. Then a tap
 * changes `isSelected` for one row alone.
 */
type Props = {
  row: PkRecordItem;
  isSelected: boolean;
  showsFees: boolean;
  onToggle: (row: PkRecordItem) => void;
  onOpen: (row: PkRecordItem) => void;
};

/** A programme that can be chosen by its box, and opened by the rest. */
export const RecordRow = memo(function RecordRow({
  row,
  isSelected,
  showsFees,
  onToggle,
  onOpen,
}: Props) {
  const { univ_logo, flag, country_name, city } = row;
  // Missing and empty values drop out, and the set keeps the first of any equal ones. 商学, 金融, 商学
  // gives two tags, 商学 and 金融. The tags serve as keys below, so a repeated one would clash.
  const tags = new Set([row.cname_cate, row.major_detail_name, row.cname_schl].filter(Boolean));
  // A city named like its country is left out: 新加坡 with 新加坡 gives 新加坡, while 英国 with 伦敦 gives
  // 英国/伦敦. With neither, the text is empty.
  const place = [country_name, city !== country_name && city].filter(Boolean).join('/');
  // The flag and the fee hide together when `showsFees` is false, while the place and the duration
  // stay. A duration or fee that is missing or empty reads as '/'.
  return (
    <PlainView style={styles.row}>
      <Touchable
        role="checkbox"
        aria-checked={isSelected}
        aria-label={fullName(row)}
        onPress={() => onToggle(row)}
        style={styles.box}
      >
        <Tick checked={isSelected} color={colors.brand} />
      </Touchable>
      <Touchable onPress={() => onOpen(row)} style={styles.programme}>
        <CacheImage source={{ uri: univ_logo }} resizeMode="contain" style={styles.logo} />
        <PlainView style={styles.lines}>
          <PlainText numberOfLines={1} style={styles.name}>
            {fullName(row)}
          </PlainText>
          <PlainText numberOfLines={1} style={styles.quiet}>
            {row.major_ename}
          </PlainText>
          <PlainView style={styles.line}>
            {[...tags].map((tag) => (
              <PlainText key={tag} numberOfLines={1} style={styles.tag}>
                {tag}
              </PlainText>
            ))}
          </PlainView>
          <PlainView style={styles.line}>
            {showsFees && !!flag && <CacheImage source={{ uri: flag }} style={styles.flag} />}
            <PlainText numberOfLines={1} style={styles.fact}>
              {place}
            </PlainText>
          </PlainView>
          <PlainView style={styles.line}>
            <PlainText style={styles.fact}>{`项目时长 ${row.edu_years || '/'}`}</PlainText>
            {showsFees && (
              <>
                <PlainText style={styles.divider}>|</PlainText>
                <PlainText
                  numberOfLines={1}
                  style={styles.fact}
                >{`项目学费 ${row.edu_fee || '/'}`}</PlainText>
              </>
            )}
          </PlainView>
        </PlainView>
      </Touchable>
    </PlainView>
  );
});

/**
 * With all five lines filled, the text is 21 + 16 + 3 * 17 = 88 high, plus four gaps of 3, so 100.
 * The padding of 12 above and below makes that 124, and the logo of 56 never sets the height.
 * `flexShrink` lets long tags and facts give way within their line instead of pushing out of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: PD_14 },
  box: { justifyContent: 'center', paddingHorizontal: 13 },
  programme: {
    flex: 1,
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  logo: { width: 56, height: 56, borderRadius: radii.s },
  lines: { flex: 1, gap: 3 },
  name: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  quiet: { fontSize: 12, lineHeight: 16, color: colors.faint },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  tag: {
    flexShrink: 1,
    maxWidth: 156,
    paddingHorizontal: 5,
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 17,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  flag: { width: 15, height: 10 },
  // Smaller on narrow phones, or the fee would be cut within its figure.
  fact: {
    flexShrink: 1,
    fontSize: WIDTH < 360 ? adaptW(12) : 12,
    lineHeight: 17,
    color: colors.text,
  },
  divider: { fontSize: 10, lineHeight: 17, color: '#CBCED7' },
});

/*
 * Supplies the pieces from which the report's school and programme cards are put together: names,
 * tags, a button look, a region line and the outer frames. The pieces hold no state and take no
 * taps; a card passes its record in and puts its own touchable around them. RegionLine also reads
 * the user store, which is why it is an observer and the others are plain functions. Two style
 * sheets are kept apart: one private to the pieces, the other exported for the cards' outlines.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { placeText } from '#/cards/schools/placeText';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { ChevronRight } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { colors } from '#/ui/theme';
import type { ProgrammeRow, ReportSchool } from '../records';
import { QsBadge } from './QsBadge';

/** Mode 2 stands under its school's own header, so it needs no rank. */
export type ProgrammeCardProps = { data: ProgrammeRow; mode?: 1 | 2; onClick: () => void };

type NamesProps = { data: ProgrammeRow; mode: 1 | 2; isNew?: boolean };

/**
 * Mode 1 puts the rank badge after the school's name and caps the name at 70% so that a long one
 * can't push the badge out. isNew enlarges the logo from 13 by 14 to 16 by 16 and turns on the
 * badge's logo; in mode 2 there is no badge, so just the size changes.
 */
export const ProgrammeNames = ({ data, mode, isNew = false }: NamesProps) => (
  <>
    <PlainView style={styles.line}>
      <SizedPicture
        source={data.univ_logo}
        width={adaptW(isNew ? 16 : 13)}
        height={adaptW(isNew ? 16 : 14)}
        contentFit="contain"
      />
      <PlainText numberOfLines={1} style={[styles.school, mode === 1 && styles.besideRank]}>
        {data.univ_name}
      </PlainText>
      {mode === 1 && <QsBadge rank={data.qs} withLogo={isNew} />}
    </PlainView>
    <PlainText numberOfLines={1} style={styles.programme}>
      {data.major_cname}
    </PlainText>
  </>
);

/** One line high: a tag that doesn't fit goes to the next, which is cut off. */
export const Tags = ({ data, isOutlined }: { data: ProgrammeRow; isOutlined?: boolean }) => (
  <PlainView style={styles.tags}>
    {(['cname_cate', 'major_detail_name', 'cname_schl'] as const)
      .filter((field) => data[field])
      .map((field) => (
        <PlainView key={field} style={[styles.tag, isOutlined ? styles.outlined : styles.filled]}>
          <PlainText numberOfLines={1} style={styles.tagText}>
            {data[field]}
          </PlainText>
        </PlainView>
      ))}
  </PlainView>
);

/** Looks like a button; the whole card takes the tap. */
export const Action = ({ isBar, children }: { isBar?: boolean; children: ReactNode }) => (
  <PlainView style={[styles.action, isBar ? styles.bar : styles.chip]}>
    <PlainText style={styles.actionText}>{children}</PlainText>
    <ChevronRight size={adaptW(12)} color={colors.brand} />
  </PlainView>
);

/**
 * The flag needs both the account check and a flag to show. Boolean() matters here: a bare empty
 * string would come out of the && as a child of the view, and React Native accepts text only
 * inside a text element. The place name is drawn either way.
 */
export const RegionLine = observer(function RegionLine({ school }: { school: ReportSchool }) {
  const showsFlag = showsConsultEntries(useUserStore().info) && Boolean(school.area_flag);
  return (
    <PlainView style={styles.line}>
      {showsFlag && (
        <SizedPicture source={school.area_flag} width={adaptW(16)} height={adaptW(11)} />
      )}
      <PlainText numberOfLines={1} style={styles.school}>
        {placeText(school.country_name, school.city)}
      </PlainText>
    </PlainView>
  );
});

/**
 * The heights of tags and tag are both 19 and must change together: with a gap of 5 a second row
 * starts at 24, below the edge where overflow cuts it off.
 */
const styles = createAdaptiveStyleSheet({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  school: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: colors.text },
  besideRank: { maxWidth: '70%' },
  programme: { marginTop: 4, fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 5,
    height: 19,
    marginTop: 7,
    overflow: 'hidden',
  },
  tag: { height: 19, justifyContent: 'center', paddingHorizontal: 5, borderRadius: 3 },
  filled: { backgroundColor: '#EFF4FF' },
  outlined: { borderWidth: 0.5, borderColor: '#C5D2E8' },
  tagText: { fontSize: 11, color: '#51607A' },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 10,
    borderRadius: 4,
  },
  chip: {
    alignSelf: 'flex-start',
    height: 26,
    paddingLeft: 8,
    paddingRight: 5,
    borderWidth: 0.5,
    borderColor: colors.brand,
  },
  bar: { height: 32, backgroundColor: colors.brandSoft },
  actionText: { fontSize: 12, color: colors.brand },
});

/**
 * Made to be combined, as in [row, ruled]: row lays the children side by side, while ruled, raised
 * and boxed are three outlines that bring their own margins and padding. grow goes on the middle
 * child, which then takes the width its fixed-size neighbours leave.
 */
export const frames = createAdaptiveStyleSheet({
  row: { flexDirection: 'row', gap: 10 },
  grow: { flex: 1 },
  ruled: {
    marginHorizontal: 14,
    paddingVertical: 14,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.line,
  },
  raised: {
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 1px 8px #2C5AA024',
  },
  boxed: { marginBottom: 12, padding: 12, borderRadius: 8, borderWidth: 1, borderColor: '#E6ECF5' },
});

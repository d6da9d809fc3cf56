/*
 * Draws one case as a pressable row, with a banner before it and a divider after it where they are
 * wanted. Flags from the list choose between a plain row, a padded card and a raised one, and also
 * which chips appear. The record is reduced to a few derived values before the markup, and the
 * keyword is handed to the two texts that can highlight it. The whole is memoised, so it counts on
 * the list to pass props that keep their identity.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW } from '#/core/device/layout';
import { IS_DEBUG } from '#/core/settings/globals';
import { Clock } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { ChipLine } from '../ChipLine';
import { HighLightText } from '../HighLightText';
import { isLastSeen, type PlaceInList } from '../isLastSeen';
import type { CaseRecord } from '../records';
import { SchoolLogo } from '../SchoolLogo';
import { SeenDivider } from '../SeenDivider';
import { texts } from '../texts';
import { SameSchoolBadge } from './SameSchoolBadge';

/**
 * The fields of `PlaceInList` are not named in the destructuring below but gathered into `place`
 * for `isLastSeen`. A new prop that isn't destructured by name ends up there too.
 */
type Props = PlaceInList & {
  /**
   * `memo` compares it by reference: a record changed in place doesn't by itself draw the row
   * again.
   */
  data: CaseRecord;
  /**
   * Receives the id, so one function can serve the whole list. A new closure for each row on each
   * render would defeat `memo`.
   */
  onPress: (id: Id) => void;
  /** Stands out in the title and in the name of the university at home. */
  keyword?: string;
  /** A card on a ground of another colour; false makes it a plain row. */
  isShowPadding?: boolean;
  /**
   * Draws a hairline under the row, except where the seen divider follows and already parts it
   * from the next.
   */
  isShowBoder?: boolean;
  /** A raised card with the tags of the case, without its time. */
  showShadow?: boolean;
  /** Above it begin the cases that are only similar. */
  showSameCase?: boolean;
  /** Marks the cases of students from the reader's university. */
  showSameSchool?: boolean;
  /** For lists that work out where a row stands. */
  height?: number;
};

/** An admission case in a list. */
export const CaseItemV2 = memo(function CaseItemV2({
  data,
  onPress,
  keyword,
  isShowPadding = true,
  isShowBoder = false,
  showShadow = false,
  showSameCase = false,
  showSameSchool = false,
  height,
  ...place
}: Props) {
  // `logo_univ` goes before `univ_log`; they are joined with `||`, so an empty string also falls
  // through to the second.
  const { logo_univ, univ_log, cuniv_news, cmajr_news, gpa, exp, time_news, total_score } = data;
  // `Number` lets both 1 and "1" count; null becomes 0 and undefined NaN, and neither matches.
  const isSameSchool = Number(data.b_same_univ) === 1;
  const isMarked = isLastSeen(place);
  // Any of these may be missing. The `flatMap` below turns an empty label into an empty array,
  // which flattens to nothing: ["A", null, "B"] gives two chips.
  const labels = showShadow
    ? (data.tag_arr ?? []).map(({ name }) => name)
    : [data.year_aply, data.cname_cate, data.cname_clss];
  // Empty parts go before the join, so no slash is left dangling: "Law" and "3.5" give "Law/3.5",
  // "Law" alone stays "Law". The same care is taken below when the university is put in front.
  const studies = [cmajr_news, gpa].filter(Boolean).join('/');

  // `height` applies to the card alone. Its top margin of 10, the banner and the divider come on
  // top of that, which matters to a list that computes offsets. The style with `height` stands
  // last so that its zero bottom padding wins over those of `padded` and `lined`.
  return (
    <>
      {showSameCase && (
        <Picture source={contentUrl('orv-mp-taro/case/similar_case.png')} style={styles.banner} />
      )}
      <Touchable
        onPress={() => onPress(data.id_news)}
        style={[
          styles.card,
          isShowPadding && styles.padded,
          showShadow && styles.raised,
          isShowBoder && !isMarked && styles.lined,
          height !== undefined && { height, paddingBottom: 0 },
        ]}
      >
        {showSameSchool && isSameSchool && <SameSchoolBadge />}
        <PlainView style={styles.head}>
          <SchoolLogo uri={logo_univ || univ_log} />
          <PlainView style={styles.texts}>
            <PlainText numberOfLines={2} style={[styles.title, isSameSchool && styles.besideBadge]}>
              <HighLightText text={data.title_news} keyword={keyword} />
            </PlainText>
            <PlainView style={styles.tags}>
              <ChipLine texts={labels.flatMap((label) => label || [])} style={styles.chips} />
              {!showShadow && Boolean(time_news) && (
                <>
                  <Clock size={11} color={colors.faint} />
                  <PlainText style={texts.note}>{time_news}</PlainText>
                </>
              )}
            </PlainView>
          </PlainView>
        </PlainView>
        <PlainView style={styles.line}>
          <Picture source={contentUrl('orv-app/univ-list/icon-case-gpa.png')} style={styles.icon} />
          <PlainText numberOfLines={1} style={styles.background}>
            <HighLightText text={cuniv_news} keyword={keyword} />
            {cuniv_news && studies ? `/${studies}` : studies}
          </PlainText>
        </PlainView>
        {Boolean(exp) && (
          <PlainView style={styles.line}>
            <Picture
              source={contentUrl('orv-app/univ-list/icon-case-exp.png')}
              style={styles.icon}
            />
            <PlainText numberOfLines={1} style={styles.background}>
              {exp}
            </PlainText>
          </PlainView>
        )}
        {IS_DEBUG() && Boolean(total_score) && (
          <PlainText style={styles.score}>{total_score}</PlainText>
        )}
      </Touchable>
      {isMarked && <SeenDivider />}
    </>
  );
});

/**
 * `score` is positioned absolutely, so the debug figure doesn't shift the layout that it is shown
 * on.
 */
const styles = StyleSheet.create({
  banner: { alignSelf: 'center', width: 166, height: 20, marginTop: 16, pointerEvents: 'none' },
  card: { gap: 3, marginTop: 10, backgroundColor: colors.white },
  padded: { padding: 10, borderRadius: radii.s },
  raised: { boxShadow: '0 2px 10px rgba(38,62,110,0.08)' },
  lined: {
    paddingBottom: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  head: { flexDirection: 'row', gap: 10, marginBottom: 2 },
  texts: { flex: 1 },
  // As high as two lines, so that all rows are alike.
  title: { ...texts.title, height: adaptW(40) },
  besideBadge: { paddingRight: 12 },
  tags: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  chips: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 14, height: 14 },
  background: { ...texts.body, flex: 1, lineHeight: adaptW(17) },
  score: { position: 'absolute', top: 0, left: 0, fontSize: 10, color: colors.danger },
});

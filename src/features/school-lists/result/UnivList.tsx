/*
 * One card of the result: the school with its rank and country, the programme, its class tags, and
 * a strip with the missing points and the remark. The gap and the small tag are worked out from
 * the row together with `gpa` and `tags`; the rest is shown as the row has it. Under `memo` a card
 * is skipped while its props are identical, so `tags` and `onPress` need to keep their identity
 * between draws of the list.
 */
import { memo } from 'react';
import { ClassTags } from '#/cards/programmes/ClassTags';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { ChevronRight } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import type { TargetDirection } from '../listQuery';
import { askedDirection, scoreGap } from './rowTexts';
import type { SchoolListRow } from './SchoolListSearch';

type Props = {
  /**
   * Apart from `major_id` the fields are loosely typed. The rank badge appears only if `sort` is
   * set, which avoids a badge without a number.
   */
  data: SchoolListRow;
  /**
   * Matched by name against the programme's own directions. Without a match the small tag is an
   * empty string.
   */
  tags: readonly TargetDirection[];
  /** The student's score, where the card is to say what it lacks. */
  gpa: string;
  /**
   * Concerns the flag alone; the country's name is drawn either way.
   */
  showsFlag: boolean;
  /**
   * It gets the whole row, so one function can serve all cards; a new closure for each card would
   * undo the `memo`.
   */
  onPress: (row: SchoolListRow) => void;
};

/** A programme of the result, with what it asks of the student. */
export const UnivList = memo(function UnivList({ data, tags, gpa, showsFlag, onPress }: Props) {
  // A requirement of 88 and a score of "85.5" give "2.50"; an empty score or a missing requirement
  // gives "", which leaves the box out. The sign is kept: 80 against 85 would read "-5.00", so an
  // empty `gpa` is the way to keep the box away.
  const gap = scoreGap(data, gpa);
  return (
    <Touchable activeOpacity={0.8} onPress={() => onPress(data)} style={styles.card}>
      <PlainView style={styles.line}>
        <SizedPicture source={data.univ_icon} width={adaptW(16)} />
        <PlainText numberOfLines={1} style={styles.school}>
          {data.univ_name}
        </PlainText>
        {isSet(data.sort) ? (
          <PlainText style={styles.qs}>
            QS第<PlainText style={styles.medium}>{data.sort}</PlainText>名
          </PlainText>
        ) : null}
        <PlainView style={styles.room} />
        {showsFlag && <SizedPicture source={data.flag} width={14} height={9} />}
        <PlainText style={styles.country}>{data.univ_country_name}</PlainText>
      </PlainView>
      <PlainText numberOfLines={1} style={styles.programme}>
        {data.major_cname}
      </PlainText>
      <PlainView style={styles.line}>
        <ClassTags big={data.major_big_name} small={askedDirection(data, tags)} />
        <PlainText style={styles.more}>查看详情</PlainText>
        <ChevronRight size={12} color={colors.brand} />
      </PlainView>
      <PlainView style={[styles.line, styles.strip]}>
        {gap !== '' && (
          <PlainView style={[styles.line, styles.gap]}>
            <SizedPicture source="assets/list_result_gap.png" width={10} />
            <PlainText style={styles.gapWords}>
              差 <PlainText style={styles.gapNumber}>{gap}</PlainText> 分
            </PlainText>
          </PlainView>
        )}
        <PlainText style={styles.remark}>{data.remark}</PlainText>
      </PlainView>
    </Touchable>
  );
});

/**
 * In the top line only the school's name shrinks, and `room` takes what is left, pushing flag and
 * country to the right edge. `strip` has to follow `line` in the style array, as its gap of 8
 * replaces the 4.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 1px 8px #2C5AA01F',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  room: { flexGrow: 1 },
  school: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.text },
  qs: {
    flexShrink: 0,
    paddingHorizontal: 4,
    fontSize: 10,
    lineHeight: 16,
    color: '#8A5420',
    backgroundColor: '#FFF3E2',
  },
  medium: { fontWeight: '500' },
  country: { flexShrink: 0, fontSize: 11, color: colors.faint },
  programme: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  more: { flex: 1, fontSize: 12, textAlign: 'right', color: colors.brand },
  strip: { gap: 8, padding: 7, borderRadius: radii.s, backgroundColor: colors.page },
  gap: { paddingHorizontal: 5, borderRadius: 2, backgroundColor: '#FFE9E7' },
  gapWords: { fontSize: 9, lineHeight: 18, color: colors.danger },
  gapNumber: { fontSize: 11, fontWeight: '500' },
  remark: { flex: 1, fontSize: 10, lineHeight: 15, color: '#66748F' },
});

/*
 * Draws one post in the internship list: logo, company, job, grades, place, majors and a line
 * about its date. It only shows what it gets; the surrounding `Library` supplies the white frame
 * and the tap.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { clock } from '#/core/time/clock';
import { GraduationCap, MapPin } from '#/ui/icons';
import { PlainText as Text } from '#/ui/lists/PlainText';
import { PlainView as View } from '#/ui/lists/PlainView';
import { colors, radii } from '#/ui/theme';
import { cardStyles, SOFT_BLUE } from '../frame/libraryLook';
import { CompanyLogo } from './CompanyLogo';
import { dateLine } from './dateLine';
import type { InternshipListItem } from './records';

/**
 * Both props are compared by `memo`, so a card renders again only when its row object or the grade
 * text changes.
 */
type Props = {
  data: InternshipListItem;
  /** Stands in the place of the post's own grades. */
  session: string;
};

/**
 * An empty `session` falls through to the post's own grades, joined by slashes. The company types
 * serve as keys and so must differ within a post.
 */
export const InternshipCard = memo(function InternshipCard({ data, session }: Props) {
  // The time is read at render, so the date line stays as it is until the card renders again.
  const { date, word } = dateLine(data, clock.now());
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <CompanyLogo uri={data.logo} size={68} />
        <View style={styles.lines}>
          <View style={cardStyles.row}>
            <Text numberOfLines={1} style={styles.company}>
              {data.fullname}
            </Text>
            {data.company_type_format?.map((type) => (
              <Text key={type} style={cardStyles.tag}>
                {type}
              </Text>
            ))}
          </View>
          <Text numberOfLines={1} style={styles.job}>
            {data.job_name}
          </Text>
          <View style={cardStyles.row}>
            <GraduationCap size={14} color={colors.faint} />
            <Text numberOfLines={1} style={[cardStyles.note, styles.grades]}>
              {session || data.session?.join('/')}
            </Text>
            <MapPin size={13} color={colors.faint} />
            <Text numberOfLines={1} style={[cardStyles.note, styles.place]}>
              {data.area_name}
            </Text>
          </View>
        </View>
      </View>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={styles.majors}>
          适用专业：{data.sub_cate_format}
        </Text>
        <Text numberOfLines={1} style={[cardStyles.note, styles.when]}>
          {date ? <Text style={styles.date}>{date} </Text> : null}
          {word}
        </Text>
      </View>
    </View>
  );
});

/**
 * The heights are fixed and add up: the logo's 68 and the foot's 24 leave 12 of the 104 between
 * them. The three text lines, 20, 22 and 18 high, leave 8 of the 68, or 4 in each gap. A taller
 * line has to be paid for here. In the company row the name never shrinks, so a long one pushes
 * the tags out of sight; in the row below, the grades give way.
 */
const styles = StyleSheet.create({
  card: { height: 104, justifyContent: 'space-between' },
  top: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1, justifyContent: 'space-between' },
  company: { flexShrink: 0, maxWidth: '100%', fontSize: 13, lineHeight: 20, color: colors.text },
  job: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  grades: { flexShrink: 100, maxWidth: 110, marginRight: 8 },
  /** Room for a city's name, however many years stand before it. */
  place: { flex: 1, minWidth: 26 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  majors: {
    flexShrink: 1,
    paddingHorizontal: 8,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: colors.deepBlue,
    backgroundColor: SOFT_BLUE,
  },
  when: { flexShrink: 0, width: 110, textAlign: 'right' },
  date: { fontSize: 12, color: colors.title },
});

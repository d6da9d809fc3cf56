/*
 * Draws one course as a card, with its code or name, type badge, directions, summary line and a
 * description that can be unfolded. Texts come from the record as strings, and the optional rows
 * are left out when theirs is empty. The one piece of state is whether the description is open; a
 * press flips it and tells the parent the new value. The card is memoised, so it skips a parent's
 * render as long as `item` and `onToggleOverview` keep their identity.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, memo, useState } from 'react';
import { createAdaptiveStyleSheet, PD_14 } from '#/core/device/layout';
import { cleanText } from '#/core/text/handleHtml';
import { ChevronDown, ChevronUp } from '#/ui/icons';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { MajorCourse } from '../records';
import { courseTypeLabel, fieldValue, formatCredit } from './courseFields';

type Props = {
  item: MajorCourse;
  /** Smaller and framed, as on a programme's page. */
  embedded?: boolean;
  /**
   * `open` is the state after the press. The course comes along, so one callback can serve a whole
   * list.
   */
  onToggleOverview?: (open: boolean, item: MajorCourse) => void;
};

/**
 * The same blue at full and at zero alpha, so the strip fades out to the right without changing
 * hue.
 */
const STRIP = ['#E7EBFE', '#E7EBFE00'] as const;
/**
 * Side margins for a card that stands alone in a list. An embedded card goes without them, as its
 * container already sets it in.
 */
const IN_LIST = { marginHorizontal: PD_14 };

export const CourseCard = memo(function CourseCard({ item, embedded, onToggleOverview }: Props) {
  // The open state belongs to the mounted card. It starts closed, is lost on unmount, and the
  // parent hears of changes but cannot set it.
  const [isOpen, setOpen] = useState(false);
  // The `!== ''` checks below rely on getting a string here, empty when there is nothing to show.
  const read = (field: keyof MajorCourse) => fieldValue(item, [field]);
  const code = read('course_id');
  const type = courseTypeLabel(item);
  const ename = read('ename');
  const directions = read('directions_format');
  // Cleaned before it is tested, so a description that cleans down to nothing gets neither a
  // toggle nor a section.
  const overview = cleanText(read('course_desc'));
  // Empty parts go before the bars are placed. With just a semester and a location two values are
  // left and one bar stands between them.
  const summary = [
    formatCredit(read('course_credit')),
    read('course_semester'),
    read('teach_mode'),
    read('class_location'),
  ].filter(Boolean);

  // `isOpen` keeps its old value until the next render, so both lines negate it and the parent is
  // told what the card will show.
  const toggle = () => {
    setOpen(!isOpen);
    onToggleOverview?.(!isOpen, item);
  };
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  const word = isOpen ? '收起' : '展开';
  // Built once for one of two places: beside the badge when there is no code, otherwise on its own
  // row below the code.
  const name = (
    <Text numberOfLines={2} style={[styles.name, embedded && styles.smallName]}>
      {read('cname')}
    </Text>
  );

  // The summary row also holds the toggle, so a description alone is enough to draw it. Its text
  // may then be empty, but still fills the row through `flex: 1` and keeps the toggle at the right
  // edge.
  return (
    <PlainView style={[styles.card, embedded ? styles.embedded : IN_LIST]}>
      <PlainView style={styles.row}>
        <PlainView style={styles.rest}>
          {code ? (
            <Text numberOfLines={1} style={styles.code}>
              {code}
            </Text>
          ) : (
            name
          )}
        </PlainView>
        {type !== '' && (
          <Text
            style={[
              styles.badge,
              embedded && styles.smallBadge,
              type.includes('选修') && styles.elective,
            ]}
          >
            {type}
          </Text>
        )}
      </PlainView>
      {code !== '' && name}
      {ename !== '' && (
        <Text numberOfLines={2} style={styles.quiet}>
          {ename}
        </Text>
      )}
      {directions !== '' && (
        <LinearGradient
          colors={STRIP}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.strip}
        >
          <Text style={[styles.quiet, styles.dark]}>{directions}</Text>
        </LinearGradient>
      )}
      {(summary.length > 0 || overview !== '') && (
        <PlainView style={[styles.row, styles.apart]}>
          <Text numberOfLines={1} style={[styles.quiet, styles.dark, styles.rest]}>
            {summary.map((value, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two values can be the same
              <Fragment key={index}>
                {index > 0 && <Text style={styles.bar}>{'\u00A0 | \u00A0'}</Text>}
                {value}
              </Fragment>
            ))}
          </Text>
          {overview !== '' && (
            <Touchable
              aria-label={`${word}课程概览`}
              hitSlop={10}
              onPress={toggle}
              style={styles.toggle}
            >
              <Text style={[styles.quiet, styles.link]}>{word}</Text>
              <Arrow size={14} color={colors.deepBlue} />
            </Touchable>
          )}
        </PlainView>
      )}
      {isOpen && overview !== '' && (
        <>
          <Text style={[styles.name, styles.smallName, styles.apart]}>课程简介</Text>
          <Text style={styles.overview}>{overview}</Text>
        </>
      )}
    </PlainView>
  );
});

/**
 * Later entries in a style array win, so `smallName` must follow `name`, and `elective` must
 * follow `badge`, to take effect.
 */
const styles = createAdaptiveStyleSheet({
  card: { gap: 2, marginBottom: 12, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  embedded: { padding: 12, borderWidth: 1, borderColor: '#CBD5E1' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rest: { flex: 1 },
  apart: { marginTop: 8 },
  code: { fontSize: 12, lineHeight: 17, fontWeight: '700', color: '#9A6A3A' },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  smallName: { fontSize: 14, lineHeight: 20 },
  badge: {
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: colors.accent,
    backgroundColor: '#FFF5E8',
  },
  smallBadge: { lineHeight: 18 },
  elective: { color: '#05C472', backgroundColor: '#E4F9EA' },
  quiet: { fontSize: 12, lineHeight: 17, color: colors.faint },
  dark: { color: colors.text },
  bar: { color: '#CBD5E1' },
  link: { color: colors.deepBlue },
  toggle: { flexDirection: 'row', alignItems: 'center' },
  strip: { marginTop: 6, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4 },
  overview: { fontSize: 13, lineHeight: 21, color: colors.text },
});

/*
 * Fills a SubjectCard with a case's first picture, its name in a coloured box across the middle,
 * and a line about the student. Each part is left out when its data is missing.
 */
import { StyleSheet } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { colors, radii } from '#/ui/theme';
import { CARD_WIDTH } from './cardWidth';
import { type CardProps, SubjectCard } from './SubjectCard';

/**
 * Slightly higher than wide: a width of 200 gives 202.
 */
const PICTURE = { width: CARD_WIDTH, height: 1.01 * CARD_WIDTH };

/**
 * Neighbours must differ, the last and the first included, as the colours start over after the
 * sixth.
 */
const TINTS = ['#E03324', '#E02491', '#EC900A', '#E06224', '#8724E0', '#C724E0'];

/** An admission case. Those that follow each other have different colours. */
export function CaseCard({ info, caseIndex, show_type }: CardProps & { caseIndex?: number }) {
  const { name, college_name, gpa, pic_list } = info;
  // Without a list or with an empty one this is undefined, and the grey ground remains.
  const picture = pic_list?.[0];
  // Index 7 gives 7 % 6 = 1, the second colour. A missing index counts as 0, and so does a
  // negative one, since -1 % 6 stays -1 and would find no colour.
  const tint = TINTS[Math.max(caseIndex || 0, 0) % TINTS.length];
  // The student's line needs only one of its two values. A grade of 3.6 without a college reads '/
  // | 3.6'.
  return (
    <SubjectCard
      kind="case"
      info={info}
      show_type={show_type}
      picture={
        <PlainView style={styles.picture}>
          {Boolean(picture) && (
            <Picture source={optimizedImage(picture, PICTURE)} style={StyleSheet.absoluteFill} />
          )}
          {Boolean(name) && (
            <PlainView style={[styles.box, { backgroundColor: tint }]}>
              <PlainText numberOfLines={3} style={styles.name}>
                {name}
              </PlainText>
            </PlainView>
          )}
        </PlainView>
      }
    >
      {Boolean(college_name || gpa) && (
        <PlainText numberOfLines={2} style={styles.student}>
          {`${college_name || '/'} | ${gpa || '/'}`}
        </PlainText>
      )}
    </SubjectCard>
  );
}

/**
 * The box lets touches through to what lies beneath it.
 */
const styles = StyleSheet.create({
  picture: {
    ...PICTURE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F0F2F5',
  },
  box: {
    width: 0.9 * CARD_WIDTH,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: radii.s,
    pointerEvents: 'none',
  },
  name: {
    fontSize: adaptW(16),
    lineHeight: adaptW(22),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.white,
    textShadowColor: '#00000040',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  student: { fontSize: 11, lineHeight: 16, color: colors.text },
});

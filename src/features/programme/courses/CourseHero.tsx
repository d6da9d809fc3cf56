/*
 * Draws the head of the course list: the school's logo and name, the title and an optional
 * description. The course record comes first and the programme's detail stands in where it lacks a
 * school or base. The hero also measures itself and reports its height, from which
 * `FilteredCourses` places the search box and chips.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet, HEIGHT_HEADER } from '#/core/device/layout';
import { cleanText } from '#/core/text/handleHtml';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { MajorCourseData, MajorInfo } from '../records';
import { SkyGround } from './SkyGround';

type Props = {
  course: MajorCourseData;
  detail?: MajorInfo | null;
  onHeroLayout: (height: number) => void;
};

export const CourseHero = memo(function CourseHero({ course, detail, onHeroLayout }: Props) {
  // `??` swaps the whole object. A `course.school` without a name is not completed from
  // `detail.school`; the name then comes from `base`.
  const school = course.school ?? detail?.school;
  const base = course.base ?? detail?.base;
  // `||` lets an empty description fall through as well as a missing one. `base` may be the
  // detail's, and even then its text goes before the course record's own.
  const overview = cleanText(base?.course_description || course.course_description);

  // A height of 0 must not reach the parent, because `FilteredCourses` takes it for "not measured
  // yet" and would remove its controls.
  return (
    <View
      // A covered screen has no height in browsers.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && onHeroLayout(layout.height)}
    >
      <SkyGround style={[styles.hero, { paddingTop: HEIGHT_HEADER + adaptW(18) }]}>
        <View style={styles.school}>
          <SizedPicture
            source={school?.imageurl || base?.univ_logo}
            width={adaptW(32)}
            style={styles.logo}
          />
          <Text numberOfLines={1} style={styles.name}>
            {school?.univ_name || base?.school_name}
          </Text>
        </View>
        <Text role="heading" numberOfLines={2} style={styles.title}>
          {`${base?.major_cname || base?.major_detail_name || ''}课程设置`}
        </Text>
        {overview !== '' && <Text style={styles.overview}>{overview}</Text>}
      </SkyGround>
    </View>
  );
});

/**
 * The top padding is set inline instead, from the header's height plus a gap, so the ground runs
 * up behind the header bar while the content starts below it.
 */
const styles = createAdaptiveStyleSheet({
  hero: { gap: 10, marginBottom: 12, paddingHorizontal: 14, paddingBottom: 18 },
  school: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { borderRadius: 16 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  title: { fontSize: 28, lineHeight: 38, fontWeight: '700', color: colors.title },
  overview: {
    padding: 12,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF66',
    fontSize: 13,
    lineHeight: 21,
    color: colors.text,
  },
});

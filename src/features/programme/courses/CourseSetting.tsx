/*
 * Shows a section with the introduction, the filter bar and at most five courses of a programme.
 * The direction and type chosen are kept here: the direction goes through `previewOf`, which gives
 * the chips and courses, and the type then narrows those courses before they are cut to five. The
 * search icon and the button at the end both open the full list with the same two choices.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { PD_14 } from '#/core/device/layout';
import { cleanText } from '#/core/text/handleHtml';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SeeAllButton } from '#/ui/detail/SeeAllButton';
import { Search } from '#/ui/icons';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { FoldedText } from '../cards/FoldedText';
import type { SectionProps } from '../detail/SectionProps';
import type { MajorCourseData } from '../records';
import { CourseCard } from './CourseCard';
import { CourseFilterBar } from './CourseFilterBar';
import { courseKey } from './courseFields';
import { ALL_DIRECTIONS, ALL_TYPES, previewOf, shownCourses } from './courseFilter';

type Props = SectionProps & { data: MajorCourseData };

/**
 * Both the limit of cards and the threshold of the button: with exactly 5 courses there is nothing
 * more to see and no button.
 */
const FEW = 5;

/** The first courses on a programme's page. What is chosen here goes along to the whole list. */
export function CourseSetting({ id, info, data, postAnalyticsData }: Props) {
  const [direction, setDirection] = useState(ALL_DIRECTIONS);
  const [type, setType] = useState(ALL_TYPES);
  // The cut comes last, so these are the first five matches and not the matches among the first
  // five. If 7 of 12 courses match, 5 are shown.
  const { directions, filters, courses } = previewOf(data, direction);
  const shown = shownCourses(courses, type).slice(0, FEW);
  // `keys` runs parallel to `shown` and is read by index, so both must come from the same array.
  const keys = uniqueKeys(shown.map(courseKey));
  // The breaks are doubled while the text is still HTML, so this has to come before `cleanText`.
  const introduction = cleanText(info.base?.course_description?.replaceAll('<br>', '<br><br>'));

  // Serves the search icon and the button alike, so both are recorded as the same click.
  const openList = () => {
    postAnalyticsData({ button_id: ClickTypes.Search });
    newRouteTo(addressTo('majorcourse', { id, direction, type }));
  };
  const search = (
    <Touchable aria-label="搜索课程" hitSlop={12} onPress={openList}>
      <Search size={18} color={colors.text} />
    </Touchable>
  );

  // The button looks at the whole `course_list`, not at what is shown. With 12 courses and a
  // filter that leaves 2, it is still there.
  return (
    <SectionBox title="课程设置" right={search}>
      {introduction !== '' && <FoldedText>{introduction}</FoldedText>}
      <View style={styles.filters}>
        <CourseFilterBar
          directions={directions}
          filters={filters}
          selectedDirection={direction}
          selectedType={type}
          onDirectionChange={setDirection}
          onTypeChange={setType}
        />
      </View>
      {shown.map((course, index) => (
        <CourseCard key={keys[index]} item={course} embedded />
      ))}
      {shown.length === 0 && <EmptyView title="没有相关课程" style={styles.empty} />}
      {data.course_list.length > FEW && (
        <SeeAllButton label="查看更多课程设置" onPress={openList} />
      )}
    </SectionBox>
  );
}

/**
 * The negative margin lets the filter rows scroll out to the edge, while the direction row's own
 * padding of `PD_14` brings its first label back in line with the content.
 */
const styles = StyleSheet.create({
  filters: { marginTop: 4, marginHorizontal: -PD_14 },
  empty: { flex: 0, flexBasis: 'auto', paddingBottom: 12 },
});

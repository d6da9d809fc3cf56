/*
 * Turns whichever drop-down is open into rows with a name and a press handler, and draws them
 * below the field they belong to. Picks go back through the hook's select functions or `onType`,
 * so nothing is stored here.
 */
import { StyleSheet } from 'react-native';
import { Suggestions } from '#/ui/search/Suggestions';
import { COLLEGE_TYPES, collegeTypeOf } from '../collegeTypes';
import { FIELD_HEIGHT } from './BoardParts';
import type { useSuggestions } from './useSuggestions';

type CollegeType = ReturnType<typeof collegeTypeOf>;

type Props = {
  lists: ReturnType<typeof useSuggestions>;
  type: CollegeType;
  onType: (type: CollegeType) => void;
  /** The lower edge of the school's field. */
  top: number;
};

/** It lies in the scrolled page itself: Android hands no touch to what reaches out of its parent. */
export function OpenList({ lists, type, onType, top }: Props) {
  // Past this point `lists.open` is one of the three names, which the lookup below relies on.
  if (!lists.open) return null;
  const types = COLLEGE_TYPES.map((name, index) => ({
    key: name,
    name,
    // The row's index is the type itself: the second row gives 1. Closing through `show` also
    // drops a school search begun for the former type.
    onPress() {
      onType(collegeTypeOf(index));
      lists.show();
    },
  }));
  const schools = lists.schools.map((school) => ({
    key: school.id,
    name: school.college_name,
    onPress: () => lists.selectCollege(school),
  }));
  const majors = lists.majors.map((major) => ({
    key: String(major.major_id),
    name: major.major_name,
    detail: `-${major.school_name ?? ''}`,
    onPress: () => lists.selectMajor(major),
  }));
  // With type 0 an empty search says so, because a home school has to be picked from the list.
  const list = {
    type: { rows: types },
    schools: { rows: schools, whenEmpty: type === 0 ? '没有查询到相关的学校' : '' },
    majors: { rows: majors, whenEmpty: '没有查询到相关的专业' },
  }[lists.open];
  // The major's field follows the school's directly, so its list starts one field lower: 222 + 86
  // = 308.
  const place = { top: lists.open === 'majors' ? top + FIELD_HEIGHT : top };
  // The key makes React mount a new list when another one opens, so no scroll position carries
  // over.
  return <Suggestions key={lists.open} {...list} style={[styles.box, place]} />;
}

const styles = StyleSheet.create({ box: { left: 24, right: 24, marginTop: 4 } });

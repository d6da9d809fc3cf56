/*
 * Shows the schools the form has found while its list is open, and hands a tapped one back to the
 * form, which then closes the list.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Suggestions } from '#/ui/search/Suggestions';
import type { LeadForm } from './LeadForm';

/**
 * Indexed by `schoolType`. With no schools found, only type 1 settles on a typed name.
 */
const NOTHING_FOUND = ['没有查询到相关的学校', '没有查询到相关学校，支持输入自定义学校名'];

/** Lies over what follows the school's field. */
export const CollegeList = observer(function CollegeList({ form }: { form: LeadForm }) {
  const { colleges, isListOpen, lead, takeCollege } = form;
  if (!isListOpen) return null;
  return (
    <Suggestions
      rows={colleges.map((college) => ({
        key: college.id,
        name: college.college_name,
        onPress: () => takeCollege(college),
      }))}
      whenEmpty={NOTHING_FOUND[lead.schoolType]}
      style={styles.box}
    />
  );
});

const styles = StyleSheet.create({ box: { top: -8 } });

import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { LeadForm } from './LeadForm';

const NOTHING_FOUND = ['没有查询到相关的学校', '没有查询到相关学校，支持输入自定义学校名'];

/** Lies over what follows the school's field. */
export const CollegeList = observer(function CollegeList({ form }: { form: LeadForm }) {
  const { colleges, isListOpen, lead, takeCollege } = form;
  if (!isListOpen) return null;
  return (
    <View style={styles.card}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
        {colleges.length === 0 && (
          <Text style={[styles.row, styles.nothing]}>{NOTHING_FOUND[lead.schoolType]}</Text>
        )}
        {colleges.map((college) => (
          <Touchable key={college.id} onPress={() => takeCollege(college)}>
            <Text style={styles.row}>{college.college_name}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: -8,
    left: 0,
    right: 0,
    maxHeight: 200,
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px #0000001F',
  },
  row: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
  },
  nothing: { color: colors.faint },
});

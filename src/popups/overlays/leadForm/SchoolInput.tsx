/*
 * Joins two answers in one box: the type of school, picked on a wheel, and the name of the school,
 * typed. Both are read from `form.lead` and written back through the form. Focus and blur of the
 * name field are reported to the form as well, whose `focus` decides whether `LeadSheet` stands
 * higher.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useLayer } from '#/ui/layers/useLayer';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { LeadForm } from './LeadForm';
import { LeadInput } from './LeadInput';
import { leadPicture } from './leadPicture';
import { SCHOOL_TYPES } from './leadRules';
import { SchoolTypePicker } from './SchoolTypePicker';

export const SchoolInput = observer(function SchoolInput({ form }: { form: LeadForm }) {
  // `schoolType` is an index into `SCHOOL_TYPES`: 0 shows 国内本科, 1 shows 海外本科.
  const { schoolType, college_name } = form.lead;
  const picker = useLayer();
  // The form is told to leave its fields before the wheel opens, so keep this order.
  const pickType = () => {
    form.leaveFields();
    picker.open();
  };

  return (
    <View style={styles.box}>
      <Touchable onPress={pickType} style={styles.type}>
        <Text style={styles.typeName}>{SCHOOL_TYPES[schoolType].label}</Text>
        <CacheImage source={leadPicture('arrow-down')} style={styles.arrow} />
      </Touchable>
      <View style={styles.divider} />
      <LeadInput
        value={college_name}
        onChangeText={form.setCollegeName}
        onFocus={form.focusSchool}
        onBlur={form.blurSchool}
        placeholder="请输入选择本科院校学院"
        style={styles.input}
      />
      <SchoolTypePicker layer={picker} chosen={schoolType} onChoose={form.setSchoolType} />
    </View>
  );
});

/**
 * The input takes the width that the type leaves over, and `minWidth: 0` lets it shrink below its
 * natural width.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  type: { flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: 12 },
  typeName: { fontSize: 14, color: colors.title },
  arrow: { width: 12, height: 12, marginLeft: 4 },
  divider: { width: 1, height: 16, backgroundColor: colors.line },
  input: { flex: 1, minWidth: 0 },
});

import type { ReactNode } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { HomeSchool } from './HomeSchool';
import type { useSchoolField } from './useSchoolField';

type Props = {
  field: ReturnType<typeof useSchoolField>;
  onType: (name: string) => void;
  onPick: (school: HomeSchool) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** The suggestions scroll when they need more. */
  boxHeight?: number;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Stands beside the input. */
  children?: ReactNode;
};

/**
 * The field for a student's home university. Its suggestions lie over what follows: the views around it need
 * a `zIndex`, and their scroller `keyboardShouldPersistTaps`.
 */
export function SchoolField({ field, onType, onPick, boxHeight = 200, ...props }: Props) {
  const type = (name: string) => {
    field.open();
    onType(name);
  };
  const pick = (school: HomeSchool) => {
    Keyboard.dismiss();
    field.close();
    onPick(school);
  };

  return (
    <View style={[styles.row, props.style]}>
      <TextInput
        value={field.name}
        onChangeText={type}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
        placeholder="请输入本科学校"
        placeholderTextColor={colors.faint}
        aria-label="本科学校"
        allowFontScaling={false}
        autoCorrect={false}
        style={[styles.input, props.inputStyle]}
      />
      {props.children}
      {field.isOpen && (
        <View style={styles.box}>
          {/* The toolkit's own scroller gets no touches on Android where it lies outside its parents. */}
          <ScrollView
            nestedScrollEnabled
            keyboardShouldPersistTaps="handled"
            style={{ maxHeight: boxHeight }}
          >
            {field.schools.map((school) => (
              <Touchable key={school.id} onPress={() => pick(school)}>
                <Text style={styles.school}>{school.college_name}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: radii.m,
    backgroundColor: colors.page,
    fontSize: 14,
    color: colors.title,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  box: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    marginTop: 4,
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px #0000001F',
  },
  school: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
  },
});

/*
 * Draws the input for a school's name with the suggestions below it. The owner keeps the name and
 * id, while `field` knows whether the list is open. Typed text goes up through `onType` and
 * returns as `field.name`; a picked school goes up through `onPick`.
 */
import type { ReactNode } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Suggestions } from '#/ui/search/Suggestions';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import type { HomeSchool } from './HomeSchool';
import type { useSchoolField } from './useSchoolField';

type Props = {
  /**
   * Must be made from the same name that `onType` changes, or the controlled input falls back to
   * its old text.
   */
  field: ReturnType<typeof useSchoolField>;
  onType: (name: string) => void;
  onPick: (school: HomeSchool) => void;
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
export function SchoolField({ field, onType, onPick, boxHeight, ...props }: Props) {
  // Typing opens the list, focus alone does not: a name that was already filled in shows no
  // suggestions until it is edited.
  const type = (name: string) => {
    field.open();
    onType(name);
  };
  // Losing the focus only hides the list until the next focus. `close` also ends the typing state,
  // so a picked school doesn't bring the list back.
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
        onFocus={field.onFocus}
        onBlur={field.onBlur}
        placeholder="请输入本科学校"
        aria-label="本科学校"
        autoCorrect={false}
        style={[styles.input, props.inputStyle]}
      />
      {props.children}
      {field.isOpen && (
        <Suggestions
          rows={field.schools.map((school) => ({
            key: school.id,
            name: school.college_name,
            onPress: () => pick(school),
          }))}
          maxHeight={boxHeight}
          style={styles.box}
        />
      )}
    </View>
  );
}

/**
 * `top: '100%'` starts the list at the row's lower edge, and `minWidth: 0` lets the input shrink
 * to leave room for `children`.
 */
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
  },
  box: { top: '100%', marginTop: 4 },
});

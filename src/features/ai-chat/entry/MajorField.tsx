/*
 * Lets the student type a major and pick one from suggestions that hang below the input. Focus
 * opens the list and asks the form for majors, typing goes to the form, and the form's
 * matchingMajors come back as rows. Whether the list is open is the parent's state, since the
 * parent's row has to make room for it.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Suggestions } from '#/ui/search/Suggestions';
import { TextInput } from '#/ui/text/TextInput';
import type { BackgroundForm, HomeMajor } from './BackgroundForm';
import { Arrow, BOX_HEIGHT, fieldStyles, StillValue } from './FormRow';

const PLACEHOLDER = '请输入本科专业';

type Props = {
  form: BackgroundForm;
  isStill: boolean;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
};

export const MajorField = observer(function MajorField({ form, isStill, isOpen, setOpen }: Props) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // The list stays open until form.pickMajor has finished. It is then closed explicitly as well as
  // through the blur, because the input may already be gone, and then no blur handler would run.
  const pick = async (major: HomeMajor) => {
    await form.pickMajor(major);
    input.current?.blur();
    setOpen(false);
  };

  const open = () => {
    setOpen(true);
    // Not awaited, so the box is open while the majors are still on their way.
    void form.openMajors();
  };

  // Used only while the form has no majors at all. If there are some but none matches the typed
  // text, the box gets an empty message.
  const noMajors = form.school ? '没有查询到相关的专业' : '请先输入本科学校';
  return (
    <View style={[styles.field, isOpen && fieldStyles.aroundBox]}>
      {isStill ? (
        <StillValue value={form.majorName} placeholder={PLACEHOLDER} />
      ) : (
        <TextInput
          ref={input}
          value={form.majorName}
          onChangeText={(text) => form.type('majorName', text)}
          onFocus={open}
          onBlur={() => setOpen(false)}
          aria-label="本科专业"
          placeholder={PLACEHOLDER}
          autoCorrect={false}
          style={[fieldStyles.field, fieldStyles.text]}
        />
      )}
      <Arrow />
      {isOpen && !isStill && (
        <Suggestions
          rows={form.matchingMajors.map((major) => ({
            key: major.major_id,
            name: major.major_name,
            detail: `-${major.school_name ?? ''}`,
            onPress: () => void pick(major),
          }))}
          whenEmpty={form.majors.length > 0 ? '' : noMajors}
          maxHeight={BOX_HEIGHT}
          style={styles.box}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  field: { zIndex: 1 },
  box: { top: 44 },
});

import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { keepsFocus } from '#/ui/page/keepsFocus';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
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
  const pick = async (major: HomeMajor) => {
    await form.pickMajor(major);
    input.current?.blur();
    setOpen(false);
  };

  return (
    <View style={[styles.field, isOpen && fieldStyles.aroundBox]}>
      {isStill ? (
        <StillValue value={form.majorName} placeholder={PLACEHOLDER} />
      ) : (
        <TextInput
          ref={input}
          value={form.majorName}
          onChangeText={(text) => form.type('majorName', text)}
          onFocus={() => setOpen(true)}
          onBlur={() => setOpen(false)}
          aria-label="本科专业"
          placeholder={PLACEHOLDER}
          placeholderTextColor={colors.faint}
          allowFontScaling={false}
          autoCorrect={false}
          style={[fieldStyles.field, fieldStyles.text]}
        />
      )}
      <Arrow />
      {isOpen && !isStill && (
        <View {...keepsFocus} style={styles.box}>
          <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.rows}>
            {form.majors.length === 0 && (
              <Text style={[BaseStyle.f14, styles.row, styles.quiet]}>
                {form.school ? '没有查询到相关的专业' : '请先输入本科学校'}
              </Text>
            )}
            {form.matchingMajors.map((major) => (
              <Touchable key={major.major_id} onPress={() => void pick(major)} style={styles.row}>
                <Text style={fieldStyles.text}>{major.major_name}</Text>
                <Text style={[BaseStyle.f12, styles.quiet]}>-{major.school_name}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  field: { zIndex: 1 },
  box: {
    position: 'absolute',
    top: 44,
    left: 0,
    right: 0,
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px #0000001F',
  },
  rows: { minHeight: 36, maxHeight: BOX_HEIGHT },
  row: { paddingHorizontal: 12, paddingVertical: 8 },
  quiet: { color: colors.faint },
});

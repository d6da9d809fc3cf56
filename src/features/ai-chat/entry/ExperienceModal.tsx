import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseStyle, PD_14 } from '#/core/layout';
import { X } from '#/ui/icons';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Button } from '../Button';
import type { ExperienceType } from '../records';
import { Sheet } from '../Sheet';
import { Tick } from '../Tick';
import type { BackgroundForm, ExperienceOption } from './BackgroundForm';

export const EXPERIENCE_TITLES = {
  internship: '实习经历',
  competition: '竞赛经历',
  scientific: '科研经历',
};

type PickerProps = { form: BackgroundForm; type: ExperienceType; close: () => void };

/** Begins with what was last confirmed, and changes nothing before 确定. */
const Picker = observer(function Picker({ form, type, close }: PickerProps) {
  const [selection, setSelection] = useState(() => [...(form.experiences[type] ?? [])]);
  const isSelected = ({ value }: ExperienceOption) => selection.some((one) => one.value === value);
  const toggle = (option: ExperienceOption) =>
    setSelection(
      isSelected(option)
        ? selection.filter(({ value }) => value !== option.value)
        : [...selection, option],
    );
  const confirm = () => {
    form.setExperiences(type, selection);
    close();
  };

  return (
    <>
      <ScrollView style={styles.list}>
        {form.experienceConfig[type]?.map((option) => {
          const checked = isSelected(option);
          return (
            <Touchable
              key={option.value}
              role="checkbox"
              aria-checked={checked}
              onPress={() => toggle(option)}
              style={styles.row}
            >
              {checked && <View style={styles.marker} />}
              <Text style={[BaseStyle.f14, styles.name, checked && styles.selected]}>
                {option.name}
              </Text>
              <Tick checked={checked} />
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={styles.row}>
        <Text style={[BaseStyle.f12, styles.label]}>已选</Text>
        <View style={styles.divider} />
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {selection.map((option) => (
            <Touchable
              key={option.value}
              aria-label={`移除${option.name}`}
              onPress={() => toggle(option)}
              style={styles.chip}
            >
              <Text style={[BaseStyle.f12, BaseStyle.baseColor]}>{option.name}</Text>
              <X size={12} color={colors.brand} />
            </Touchable>
          ))}
        </ScrollView>
      </View>
      <Button label="确定" onPress={confirm} style={styles.confirm} />
    </>
  );
});

type Props = { layer: LayerControl & { value: ExperienceType | undefined }; form: BackgroundForm };

export function ExperienceModal({ layer, form }: Props) {
  const { value: type } = layer;
  if (!type) return null;
  return (
    <Sheet layer={layer} lock="ai-experience" title={EXPERIENCE_TITLES[type]}>
      <Picker key={type} form={form} type={type} close={layer.close} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  list: {
    maxHeight: 400,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  row: { height: 46, flexDirection: 'row', alignItems: 'center', paddingHorizontal: PD_14 },
  marker: { position: 'absolute', left: 0, width: 3, height: 16, backgroundColor: colors.brand },
  name: { flex: 1, color: colors.title },
  selected: { fontWeight: '500', color: colors.brand },
  label: { flexShrink: 0, color: colors.text },
  divider: { width: 1, height: 12, marginHorizontal: 10, backgroundColor: colors.line },
  chips: { alignItems: 'center', gap: 8 },
  chip: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  confirm: { margin: PD_14, marginTop: 0 },
});

/*
 * Lets the student tick experiences of one type in a modal and hands the ticked ones to the form
 * on confirmation. The layer's value names the type, and the type selects the title, the options
 * from the form's experienceConfig and the earlier choice from its experiences. Ticks live in the
 * picker's own state until the confirm button passes them to form.onModalChange and closes the
 * layer.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseStyle, PD_14 } from '#/core/device/layout';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { ChosenStrip } from '#/ui/dialogs/ChosenStrip';
import type { LayerControl } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Button } from '../Button';
import type { ExperienceType } from '../records';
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
  // Copied once, when the picker mounts, so a later change to the form's experiences does not
  // reach the ticks. A type with nothing confirmed starts empty.
  const [selection, setSelection] = useState(() => [...(form.experiences[type] ?? [])]);
  // Compares by value and not by object, so an option still counts as ticked if the config holds
  // another object for it.
  const isSelected = ({ value }: ExperienceOption) => selection.some((one) => one.value === value);
  // Also serves the strip, where each item is already selected and is therefore taken out. A new
  // tick goes to the end: with A and B ticked, tapping A twice leaves B, A, and the form gets them
  // in that order.
  const toggle = (option: ExperienceOption) =>
    setSelection(
      isSelected(option)
        ? selection.filter(({ value }) => value !== option.value)
        : [...selection, option],
    );
  const confirm = () => {
    // Passes the whole selection for the type, an empty array included, so unticking everything
    // and confirming hands over an empty choice.
    form.onModalChange(type, selection);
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
      <ChosenStrip chosen={selection} keyOf={({ value }) => value} onRemove={toggle} />
      <Button label="确定" onPress={confirm} style={styles.confirm} />
    </>
  );
});

type Props = { layer: LayerControl & { value: ExperienceType | undefined }; form: BackgroundForm };

/**
 * The picker is keyed by type, so a change of type mounts a new one that starts from that type's
 * own choice and carries over no ticks.
 */
export function ExperienceModal({ layer, form }: Props) {
  const { value: type } = layer;
  // Without a type there is no title or option list to look up.
  if (!type) return null;
  return (
    <BaseModal
      isVisible={layer.isOpen}
      title={EXPERIENCE_TITLES[type]}
      isTitleLeft
      lockName="ai-experience"
      onClose={layer.close}
    >
      <Picker key={type} form={form} type={type} close={layer.close} />
      <BottomSafeSpacer />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 400, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  row: { height: 46, flexDirection: 'row', alignItems: 'center', paddingHorizontal: PD_14 },
  marker: { position: 'absolute', left: 0, width: 3, height: 16, backgroundColor: colors.brand },
  name: { flex: 1, color: colors.title },
  selected: { fontWeight: '500', color: colors.brand },
  confirm: { margin: PD_14 },
});

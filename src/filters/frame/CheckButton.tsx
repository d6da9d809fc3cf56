/*
 * Draws one option as a chip whose colours come from the panel kind around it. It keeps no state:
 * the caller says whether it is checked and changes that on a press.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { CHIP_WIDTH, usePanelKind } from './PanelKind';

type Props = { name: string; checked: boolean; onPress: () => void; width?: number };

/** A choice as a chip. */
export function CheckButton({ name, checked, onPress, width = CHIP_WIDTH }: Props) {
  const { blue, chosenFill, chip } = usePanelKind();
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={name}
      onPress={onPress}
      style={[
        styles.chip,
        { width },
        checked ? { backgroundColor: chosenFill, borderColor: blue } : chip,
      ]}
    >
      <Text numberOfLines={1} style={[styles.name, checked && { color: blue }]}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * The border is there in both states, transparent by default, so choosing a chip recolours it
 * without changing its size. Height and width are fixed too, and a long name is cut to one line.
 */
const styles = StyleSheet.create({
  chip: {
    height: 28,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'transparent',
    borderRadius: 4,
  },
  name: { fontSize: 12, lineHeight: 17, color: '#4A4E54' },
});

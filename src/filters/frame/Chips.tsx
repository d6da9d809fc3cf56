import { StyleSheet, View } from 'react-native';
import type { FilterOption } from '../types';
import { CheckButton } from './CheckButton';

type Props<Option> = {
  options: readonly Option[];
  isChosen: (option: Option) => boolean;
  onPress: (option: Option) => void;
  /** Of a chip. */
  width?: number;
  /** Between two chips of a row. */
  gap?: number;
};

/** Choices side by side, in as many rows as they need. */
export const Chips = <Option extends FilterOption>({
  options,
  isChosen,
  onPress,
  width,
  gap = 10,
}: Props<Option>) => (
  <View style={[styles.chips, { columnGap: gap }]}>
    {options.map((option) => (
      <CheckButton
        key={option.key ?? option.id ?? option.name}
        name={option.name}
        checked={isChosen(option)}
        onPress={() => onPress(option)}
        width={width}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
});

import { StyleSheet } from 'react-native';
import { TextInput } from '#/ui/text/TextInput';
import { colors } from '#/ui/theme';
import type { FilterOption } from '../types';
import { settleScore, typeScore } from './score';

type Props = {
  value: string;
  /** The chosen test, one of `langList`. */
  languageType: number | string;
  langList: readonly FilterOption[];
  label: string;
  /** May end with a point, so the panel settles its score before it counts or confirms. */
  onChangeText: (score: string) => void;
};

/** A field for a language test's score. */
export function ScoreInput({ value, languageType, langList, label, onChangeText }: Props) {
  const settle = () => {
    const settled = settleScore(value, languageType, langList);
    if (settled !== value) onChangeText(settled);
  };
  return (
    <TextInput
      aria-label={label}
      value={value}
      placeholder="请输入"
      placeholderTextColor="#9A9FA3"
      inputMode="decimal"
      onChangeText={(text) => onChangeText(typeScore(text, languageType, langList))}
      onBlur={settle}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    width: 80,
    height: 24,
    paddingVertical: 0,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.fill,
    textAlign: 'center',
    fontSize: 12,
    color: colors.title,
  },
});

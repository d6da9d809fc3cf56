import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  data: { name: string; [field: string]: unknown };
  /** The field of `data` that holds its id. */
  keyword?: string;
  /** Compared as text. */
  selectId?: Id | null;
  /** Of the chosen row. */
  blue?: string;
  onPress: () => void;
};

/** One of several rows, of which one is chosen. */
export function SelectItem({
  data,
  keyword = 'key',
  selectId,
  blue = colors.link,
  onPress,
}: Props) {
  const isChosen = String(selectId) === String(data[keyword]);
  return (
    <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
      <Text style={[styles.name, isChosen && { color: blue }]}>{data.name}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 44,
    justifyContent: 'center',
    marginLeft: 20,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
});

import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  /** One short sign for each section. */
  signs: string[];
  onChoose: (section: number) => void;
};

/** The column beside a long list that leads to its sections. */
export function AreaIndex({ signs, onChoose }: Props) {
  return (
    <View style={styles.column}>
      <View style={styles.space} />
      {signs.map((sign, section) => (
        <Touchable key={sign} onPress={() => onChoose(section)} style={styles.entry}>
          <Text style={styles.sign}>{sign}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: 36,
    pointerEvents: 'box-none',
  },
  /** In a low window it makes room for the entries. */
  space: { height: 200, flexShrink: 1000, pointerEvents: 'none' },
  entry: { flexBasis: 18, flexShrink: 1, justifyContent: 'center', alignItems: 'center' },
  sign: { fontSize: 11, lineHeight: 14, color: colors.brand },
});

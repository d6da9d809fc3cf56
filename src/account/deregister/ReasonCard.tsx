/*
 * Shows the reasons as radio rows, puts a row for a reason of one's own after them, and ends with
 * a text box and its counter. Nothing is kept here: a press goes through `choose`, a keystroke
 * through `write`, and the new choice goes out by `onChoice`. The caller must hand that choice
 * back, or neither the tick nor the text changes. Writing something ticks the last row and a press
 * on a row empties the box, so the two can't contradict each other.
 */
import { StyleSheet, View } from 'react-native';
import { CircleCheck } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { type Choice, choose, OTHER, type Reason, write } from './reasons';

const LONGEST_TEXT = 50;

type Props = {
  /**
   * Ids serve as keys and as the choice, so they must differ and be neither 0 nor `OTHER`. Letters
   * follow the place in the list: six reasons get A to F, the added row gets G.
   */
  reasons: readonly Reason[];
  choice: Choice;
  onChoice: (choice: Choice) => void;
};

/** Asks why the student leaves; an answer isn't needed. */
export function ReasonCard({ reasons, choice, onChoice }: Props) {
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>请选择注销账号的原因</Text>
      {[...reasons, { id: OTHER, name: '其他原因' }].map(({ id, name }, index) => (
        <ReasonRow
          key={id}
          name={`${String.fromCharCode(65 + index)}、${name}`}
          isChosen={choice.id === id}
          onPress={() => onChoice(choose(choice, id))}
        />
      ))}
      <View style={styles.box}>
        <TextInput
          multiline
          maxLength={LONGEST_TEXT}
          value={choice.text}
          onChangeText={(text) => onChoice(write(choice, text))}
          placeholder="请输入其他原因"
          placeholderTextColor="#A3A9B5"
          aria-label="其他原因"
          style={styles.input}
        />
        <Text style={styles.counter}>
          {choice.text.length}/{LONGEST_TEXT}
        </Text>
      </View>
    </View>
  );
}

type RowProps = { name: string; isChosen: boolean; onPress: () => void };

const ReasonRow = ({ name, isChosen, onPress }: RowProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <Text style={styles.name}>{name}</Text>
    {isChosen ? (
      <CircleCheck size={20} color={colors.white} fill={colors.brand} />
    ) : (
      <View style={styles.circle} />
    )}
  </Touchable>
);

/**
 * The tick is 20 wide, and so is the circle with its margins, 18 + 1 + 1. A row that isn't chosen
 * has a transparent border of the same width. So nothing shifts when the choice changes.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    padding: 16,
    borderRadius: radii.l,
    gap: 10,
    backgroundColor: colors.white,
  },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  circle: {
    width: 18,
    height: 18,
    margin: 1,
    borderWidth: 1.5,
    borderColor: '#C3C8D2',
    borderRadius: 9,
  },
  box: { height: 96, padding: 12, borderRadius: radii.m, backgroundColor: colors.page },
  input: {
    flex: 1,
    padding: 0,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
    textAlignVertical: 'top',
  },
  counter: { fontSize: 12, lineHeight: 17, color: colors.faint, textAlign: 'right' },
});

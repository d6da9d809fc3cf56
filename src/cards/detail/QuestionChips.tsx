/*
 * Lays out questions as tappable chips in a wrapping row, each with a gradient ground and a small
 * picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * `name` is also the key, so names must differ within one list. `onAsk` isn't told which question
 * was tapped.
 */
type Props = { questions: readonly { name: string }[]; onAsk: () => void };

/**
 * A constant outside the component, so each chip gets the same array on every drawing.
 */
const GROUND = ['#E6EFFF', '#F4F8FF'] as const;

/** What other students ask a consultant, two to a row. */
export const QuestionChips = ({ questions, onAsk }: Props) => (
  <View style={styles.chips}>
    {questions.map(({ name }) => (
      <Touchable key={name} onPress={() => onAsk()} style={styles.half}>
        <LinearGradient
          colors={GROUND}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.chip}
        >
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <SizedPicture source="orv-app/univ/ask.png" width={22} />
        </LinearGradient>
      </Touchable>
    ))}
  </View>
);

/**
 * Two halves take 97% of the width and the remaining 3% becomes the gap between them; a third chip
 * wraps. A lone last chip stands at the left.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  half: { width: '48.5%' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    paddingLeft: 12,
    paddingRight: 4,
    borderRadius: 15,
  },
  name: { flex: 1, fontSize: 12, fontWeight: '500', color: colors.brand },
});

/*
 * Lists the application rounds of a programme, one card for each intake. The raw intakes go
 * through `readIntakes` first, and the camp and early marks are then looked up in that result.
 */
import { StyleSheet, View } from 'react-native';
import { SectionBox } from '#/ui/detail/SectionBox';
import { ApplyTimeItem } from '../cards/ApplyTimeItem';
import { CAMP, EARLY, lastIntakeWith, readIntakes } from '../cards/timeline';
import type { ApplyTimeIntake } from '../records';

export function RoundsSection(props: { intakes: readonly ApplyTimeIntake[] }) {
  const intakes = readIntakes(props.intakes);
  // Both results are compared with positions in `intakes`, so the lookup and the `map` below must
  // use the same list. Each mark thus appears on one card at most, even if several intakes
  // qualify.
  const summer = lastIntakeWith(CAMP, intakes);
  const early = lastIntakeWith(EARLY, intakes);
  return (
    <SectionBox title="申请时间">
      <View style={styles.cards}>
        {intakes.map((intake, index) => (
          <ApplyTimeItem
            // biome-ignore lint/suspicious/noArrayIndexKey: an intake is its place
            key={index}
            data={intake}
            isShowSummer={index === summer}
            isShowEarly={index === early}
          />
        ))}
      </View>
    </SectionBox>
  );
}

const styles = StyleSheet.create({ cards: { gap: 10 } });

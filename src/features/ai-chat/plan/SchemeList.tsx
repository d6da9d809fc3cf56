/*
 * Lists the plan's entries as rows, with a checkbox before each while the page is being managed.
 * Ticks go through the page store and come back as its selection, so the rows keep no state of
 * their own.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import type { ChoiceItem } from '../records';
import { Tick } from '../Tick';
import type { PlanPage } from './PlanPage';
import { SchemeItem } from './SchemeItem';

type Props = {
  page: PlanPage;
  /** Without it the rows are only a picture. */
  onHandleCard?: (entry: ChoiceItem) => void;
};

export const SchemeList = observer(function SchemeList({ page, onHandleCard }: Props) {
  const { plan, selection, isManaging } = page;
  return (
    <View style={styles.list}>
      {plan.myChoiceList.map((entry) => {
        // Matches by strict equality, which holds because the ticks are stored from the same
        // major_id values.
        const checked = selection.includes(entry.major_id);
        return (
          <View key={entry.major_id} style={styles.row}>
            {isManaging && onHandleCard && (
              <Touchable
                role="checkbox"
                aria-checked={checked}
                aria-label={`${entry.univ_name}${entry.major_cname}`}
                onPress={() => page.onMajorClick(entry.major_id)}
                style={styles.circle}
              >
                <Tick checked={checked} />
              </Touchable>
            )}
            <SchemeItem data={entry} onPress={onHandleCard} />
          </View>
        );
      })}
    </View>
  );
});

/**
 * The padding of 13 enlarges the touch area around the tick, and the equal negative margin pulls
 * the tick back to the row's left edge.
 */
const styles = createAdaptiveStyleSheet({
  list: { width: 375, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  circle: { marginLeft: -13, padding: 13 },
});

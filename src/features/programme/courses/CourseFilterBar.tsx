/*
 * Draws up to two rows of choices: directions with a gradient under the chosen one, and course
 * types as chips. It holds no state; the selected labels come in as props and a press goes out
 * through a callback. `filterBarHeight` works out the height from the same two conditions that
 * decide what is drawn, so that a list can reserve the room beforehand. The conditions in both
 * places have to change together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { AutoScrollFilterList } from '#/ui/lists/AutoScrollFilterList';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { POINTED_CHIPS_HEIGHT, PointedChips } from '../cards/PointedChips';

type Props = {
  /**
   * The labels serve as list keys and as the identity of a choice, so they must not repeat.
   */
  directions: readonly string[];
  filters: readonly { label: string; count: number }[];
  selectedDirection: string;
  selectedType: string;
  onDirectionChange: (label: string) => void;
  onTypeChange: (label: string) => void;
};

/**
 * Shared by the strip's style and `filterBarHeight`, which keeps the drawn and the reserved height
 * equal.
 */
const DIRECTIONS_HEIGHT = 40;
const UNDERLINE = [colors.brand, '#2372FF00'] as const;

/**
 * Three directions and one filter give 40 + 0 = 40: a single filter is no choice, so its row is
 * neither drawn nor counted.
 */
export const filterBarHeight = ({ directions, filters }: Pick<Props, 'directions' | 'filters'>) =>
  (directions.length > 0 ? DIRECTIONS_HEIGHT : 0) + (filters.length > 1 ? POINTED_CHIPS_HEIGHT : 0);

/** The directions of a programme's courses, and their types where there is a choice. */
export function CourseFilterBar({ directions, filters, selectedDirection, ...props }: Props) {
  // A selected label that is missing from its list gives index -1, and no direction is then
  // marked. `extraData` carries the selection because `data` can stay the same while the choice
  // changes.
  return (
    <>
      {directions.length > 0 && (
        <AutoScrollFilterList
          data={directions}
          selectedIndex={directions.indexOf(selectedDirection)}
          extraData={selectedDirection}
          keyExtractor={(label) => label}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.row}
          renderItem={({ item }) => {
            // The underline is drawn before the label, so the text lies over it.
            const isChosen = item === selectedDirection;
            return (
              <Touchable
                role="radio"
                aria-checked={isChosen}
                onPress={() => props.onDirectionChange(item)}
              >
                {isChosen && (
                  <LinearGradient
                    colors={UNDERLINE}
                    start={{ x: 0, y: 0 }}
                    end={{ x: 1, y: 0 }}
                    style={styles.underline}
                  />
                )}
                <Text numberOfLines={1} style={[styles.label, isChosen && styles.chosen]}>
                  {item}
                </Text>
              </Touchable>
            );
          }}
        />
      )}
      {filters.length > 1 && (
        <PointedChips
          chips={filters}
          chosen={filters.findIndex(({ label }) => label === props.selectedType)}
          onChoose={({ label }) => props.onTypeChange(label)}
        />
      )}
    </>
  );
}

/**
 * A direction's label takes 8 + 20 + 8 and the row adds 4 below, which makes the 40 of
 * `DIRECTIONS_HEIGHT`. Change one and the others must follow.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: DIRECTIONS_HEIGHT },
  row: { gap: 20, paddingHorizontal: PD_14, paddingBottom: 4 },
  label: { paddingVertical: 8, fontSize: 14, lineHeight: 20, color: colors.faint },
  chosen: { fontWeight: '600', color: colors.title },
  underline: { position: 'absolute', left: 0, right: 0, bottom: 4, height: 6, borderRadius: 3 },
});

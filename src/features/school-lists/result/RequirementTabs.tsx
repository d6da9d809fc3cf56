/*
 * Draws the entries of `TABS` as a row of equal cells and sets off the one whose `from` equals
 * `current`. It keeps no state: a press only hands the cell's `from` to `onPress`, and the white
 * cell moves once the parent passes a new `current`.
 */
import { StyleSheet, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { type Requirement, TABS } from './SchoolListSearch';

/**
 * The 6 of padding at the top of the row come out of this height, so the cells are lower than it
 * by that much.
 */
export const TABS_HEIGHT = adaptW(52);
/**
 * Both the rounding of the current cell and the width of the corner pictures, which hang outside
 * it at `-CORNER`. With one value the pictures stay flush with its sides.
 */
export const CORNER = 14;

/**
 * `onPress` also fires for the tab that is already current.
 */
type Props = { current: Requirement; onPress: (from: Requirement) => void };

/** The current tab is white, and flows into the bar below it. */
export const RequirementTabs = ({ current, onPress }: Props) => (
  <View role="tablist" style={styles.row}>
    {TABS.map(({ title, from }, index) => {
      // Compared by code, not by position: the codes run 1, 3, 2 along the row, so the second cell
      // is tab 3.
      const isCurrent = from === current;
      return (
        <Touchable
          key={from}
          role="tab"
          aria-selected={isCurrent}
          activeOpacity={1}
          onPress={() => onPress(from)}
          style={[styles.cell, isCurrent && styles.current]}
        >
          <Text style={[styles.title, isCurrent && styles.currentTitle]}>{title}</Text>
          {isCurrent ? (
            <>
              <SizedPicture
                source="assets/list_result_left.png"
                width={CORNER}
                style={styles.left}
              />
              <SizedPicture
                source="assets/list_result_right.png"
                width={CORNER}
                style={styles.right}
              />
              <SizedPicture
                source="assets/list_result_mark.png"
                width={18}
                height={5}
                style={styles.mark}
              />
            </>
          ) : (
            index < TABS.length - 1 && <View style={styles.divider} />
          )}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { height: TABS_HEIGHT, paddingTop: 6, flexDirection: 'row' },
  cell: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  current: {
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: colors.white,
  },
  title: { fontSize: 14, color: colors.text },
  currentTitle: { fontSize: 16, fontWeight: '600', color: colors.title },
  left: { position: 'absolute', bottom: 0, left: -CORNER },
  right: { position: 'absolute', bottom: 0, right: -CORNER },
  mark: { position: 'absolute', bottom: 4 },
  divider: {
    position: 'absolute',
    right: 0,
    width: 1,
    height: 20,
    backgroundImage: 'linear-gradient(180deg, #9DBBF000, #9DBBF0, #9DBBF000)',
  },
});

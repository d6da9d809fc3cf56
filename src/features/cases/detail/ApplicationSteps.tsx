/*
 * Draws the steps of an application as a strip that scrolls sideways: a bubble with the step's
 * name, a ring on a line, and the date below. It keeps no state and shows the steps in the order
 * given.
 */
import { StyleSheet, View } from 'react-native';
import { SnapStrip } from '#/ui/lists/SnapStrip';
import { Pointer } from '#/ui/Pointer';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * Both the width of a step and the snapping interval; if they differed, the strip would come to
 * rest partway through a step.
 */
const STEP = 104;

/** When the student did what, from the first paper to the offer. */
export const ApplicationSteps = ({
  steps,
}: {
  steps: readonly { name: string; value: string }[];
}) => (
  <View style={styles.band}>
    <SnapStrip interval={STEP}>
      {steps.map(({ name, value }) => (
        <View key={`${name} ${value}`} style={styles.step}>
          <View style={styles.bubble}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Pointer color={colors.brandSoft} />
          </View>
          <View style={styles.line}>
            <View style={styles.ring} />
          </View>
          <Text style={styles.date}>{value}</Text>
        </View>
      ))}
    </SnapStrip>
  </View>
);

/**
 * The line stretches over the whole step, so neighbouring pieces join into one. The bubble stays 6
 * narrower than the step, which keeps long names apart.
 */
const styles = StyleSheet.create({
  band: {
    marginTop: 8,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  step: { width: STEP, alignItems: 'center' },
  bubble: {
    maxWidth: STEP - 6,
    paddingHorizontal: 10,
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  name: { fontSize: 12, lineHeight: 24, color: colors.brand },
  line: {
    alignSelf: 'stretch',
    height: 1,
    marginTop: 14,
    marginBottom: 8,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#C9DBFF',
  },
  ring: {
    width: 9,
    height: 9,
    borderWidth: 2,
    borderColor: colors.brand,
    borderRadius: 5,
    backgroundColor: colors.white,
  },
  date: { fontSize: 12, lineHeight: 17, color: colors.faint },
});

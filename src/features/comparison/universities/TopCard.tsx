/*
 * Draws the heads of the comparison, a full card and a compact strip, from the same half-card
 * component. Each half looks up its school by slot and becomes an add button when there is none.
 * Which actions are passed in decides what can be pressed, so the report reuses the card simply by
 * passing none.
 */
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { ArrowLeftRight, Plus } from '#/ui/icons';
import { AwaitedLogo, AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { UnivPkItem } from './records';
import { CARD_HEIGHT, COMPACT_HEIGHT } from './sides';

/**
 * `onAdd` serves both for filling an empty slot and for replacing the school in it.
 */
type Actions = { onAdd?: (slot: number) => void; onOpen?: (school: UnivPkItem) => void };
type Props = Actions & { records: readonly UnivPkItem[] };
/**
 * The slot is the index into the records and also what `onAdd` receives, so position and picker
 * stay in step.
 */
type HalfProps = Props & { slot: number; isCompact?: boolean };

function Half({ records, slot, isCompact, onAdd, onOpen }: HalfProps) {
  const school = records[slot];
  // Also holds for slot 0, so an empty list of records gives two add buttons.
  if (!school) {
    // In the compact form the style is `false`, which React Native ignores, so the smaller plus
    // stands without a plate. In the full form `emptyPlate` comes last and overrides the white
    // background.
    return (
      <Touchable disabled={!onAdd} onPress={() => onAdd?.(slot)} style={styles.half}>
        <View style={!isCompact && [styles.plate, styles.emptyPlate]}>
          <Plus size={isCompact ? 18 : 36} color={colors.white} />
        </View>
        <Text style={styles.name}>新增对比学校</Text>
      </Touchable>
    );
  }
  // The compact form drops the logo and with it the way to the school's details, leaving the name
  // and the switch. The switch is left out entirely without `onAdd`, whereas the logo stays
  // visible and is merely disabled without `onOpen`.
  return (
    <View style={styles.half}>
      {!isCompact && (
        <Touchable
          aria-label={school.univ_cname ?? undefined}
          disabled={!onOpen}
          onPress={() => onOpen?.(school)}
          style={styles.plate}
        >
          <AwaitedLogo uri={school.logo} style={styles.logo} />
        </Touchable>
      )}
      <Text numberOfLines={1} style={styles.name}>
        {school.univ_cname}
      </Text>
      {onAdd && (
        <Touchable hitSlop={8} onPress={() => onAdd(slot)} style={styles.switch}>
          <ArrowLeftRight size={11} color={colors.white} />
          <Text style={styles.switchText}>切换学校</Text>
        </Touchable>
      )}
    </View>
  );
}

/** The two schools face to face. Without its actions it is the head of the report. */
export const TopCard = (props: Props) => (
  <View style={styles.card}>
    <AwaitedPicture path="/orv-app/univ-pk/pk_bg.png" style={StyleSheet.absoluteFill} />
    <Half {...props} slot={0} />
    <Half {...props} slot={1} />
  </View>
);

/** Takes the card's place when that has been scrolled away. */
export const CompactCard = (props: Props) => (
  <View style={styles.compact}>
    {['blue', 'red'].map((colour, slot) => (
      <View key={colour} style={styles.side}>
        <AwaitedPicture
          path={`/orv-app/univ-pk/${colour}_bg.png`}
          style={StyleSheet.absoluteFill}
        />
        <Half {...props} slot={slot} isCompact />
      </View>
    ))}
  </View>
);

/**
 * The last two hex digits in `#FFFFFF38` are the opacity: 0x38 is 56 of 255, about 22% white over
 * the background picture.
 */
const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT, flexDirection: 'row', gap: 30, marginHorizontal: PD_14 },
  compact: { height: COMPACT_HEIGHT, flexDirection: 'row' },
  side: { flex: 1 },
  half: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 4, paddingHorizontal: 6 },
  plate: {
    width: 70,
    height: 70,
    justifyContent: 'center',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  emptyPlate: { backgroundColor: '#FFFFFF38' },
  logo: { width: 70, height: 70 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.white },
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 8,
    borderRadius: radii.pill,
    backgroundColor: '#FFFFFF38',
  },
  switchText: { fontSize: 11, lineHeight: 21, color: colors.white },
});

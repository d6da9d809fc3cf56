/*
 * Offers the classes of competitions for choice and reports class and sub-class together, so that
 * a sub-class can't outlive its class. Plain classes are pills in rows of three, and the class
 * with sub-classes is a button that opens a scrolling box of pills in rows of two. What is chosen
 * belongs to the caller; only the folding is kept here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { PD_14, WIDTH } from '#/core/device/layout';
import { ChevronDown, ChevronUp } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { SOFT_BLUE } from '../frame/libraryLook';
import { ANY, type RaceFilter } from './raceFilter';
import type { RaceClass } from './records';

type Choice = Pick<RaceFilter, 'classes' | 'subClasses'>;

type Props = {
  classTypeList: readonly RaceClass[];
  chosen: Choice;
  onChoose: (choice: Choice) => void;
};

/** The class that the server gives sub-classes. */
const GROUP_ID = '6';
const GAP = 10;

/**
 * Takes the gaps off the room before dividing it: 320 for three columns gives (320 - 20) / 3 =
 * 100. Rounding down keeps the sum within the room, since pills even slightly too wide would wrap
 * to the next row.
 */
const column = (count: number, room: number) => Math.floor((room - (count - 1) * GAP) / count);
const THIRD = column(3, WIDTH - 2 * PD_14);
/**
 * The box lies inside the panel's padding and has its own padding of GAP on both sides.
 */
const HALF = column(2, WIDTH - 2 * PD_14 - 2 * GAP);

/** The classes of competitions as pills. Only the first class with sub-classes is offered; it unfolds. */
export function SelectClassType({ classTypeList, chosen, onChoose }: Props) {
  // An unset "" and a chosen "0" both become 0 here, so neither counts as a sub-class.
  const hasSubClass = Number(chosen.subClasses) !== 0;
  // This is only the starting value: a preset in the group opens the box at once, and later
  // choices don't fold it.
  const [isUnfolded, setUnfolded] = useState(chosen.classes === GROUP_ID || hasSubClass);
  const plain = [ANY, ...classTypeList.filter(({ sub }) => !sub?.length)];
  const group = classTypeList.find(({ sub }) => sub?.length);
  const Arrow = isUnfolded ? ChevronUp : ChevronDown;

  // Without a sub-class the field is cleared, so going from sub-class 61 to a plain class leaves
  // no 61 behind.
  const choose = (id: Id, subId: Id = '') =>
    onChoose({ classes: String(id), subClasses: String(subId) });

  // Pressing the group's button only folds or unfolds. The group as a whole is chosen by the 不限
  // pill inside, which has a row to itself and is marked while the group is chosen without a
  // sub-class.
  return (
    <View style={styles.panel}>
      <View role="radiogroup" style={styles.pills}>
        {plain.map(({ id, name }) => (
          <Pill
            key={id}
            name={name}
            width={THIRD}
            isChosen={String(id) === chosen.classes}
            onPress={() => choose(id)}
          />
        ))}
      </View>
      {group && (
        <Touchable
          aria-expanded={isUnfolded}
          onPress={() => setUnfolded(!isUnfolded)}
          style={[styles.pill, { width: THIRD }]}
        >
          <Text numberOfLines={1} style={styles.name}>
            {group.name}
          </Text>
          <Arrow size={14} color={colors.faint} />
        </Touchable>
      )}
      {group && isUnfolded && (
        <ScrollView
          role="radiogroup"
          style={styles.box}
          contentContainerStyle={[styles.pills, styles.inBox]}
        >
          <View style={styles.ownRow}>
            <Pill
              name={ANY.name}
              width={HALF}
              isChosen={!hasSubClass && String(group.id) === chosen.classes}
              onPress={() => choose(group.id)}
            />
          </View>
          {group.sub?.map(({ id, name }) => (
            <Pill
              key={id}
              name={name}
              width={HALF}
              isChosen={String(id) === chosen.subClasses}
              onPress={() => choose(group.id, id)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

type PillProps = { name: string; width: number; isChosen: boolean; onPress: () => void };

/**
 * The height is fixed, so the border of a chosen pill is drawn inside it and the rows don't shift.
 */
const Pill = ({ name, width, isChosen, onPress }: PillProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.pill, { width }, isChosen && styles.chosen]}
  >
    <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosenName]}>
      {name}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  panel: { gap: GAP, padding: PD_14 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  pill: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
    height: 34,
    paddingHorizontal: 6,
    borderRadius: radii.pill,
    backgroundColor: '#F0F2F6',
  },
  chosen: { borderWidth: 1, borderColor: colors.deepBlue, backgroundColor: SOFT_BLUE },
  name: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.title },
  chosenName: { color: colors.deepBlue },
  box: { height: 300, borderRadius: radii.m, backgroundColor: '#FAFBFD' },
  inBox: { padding: GAP },
  ownRow: { width: '100%' },
});

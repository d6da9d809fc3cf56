/*
 * Shows options as a wrapping grid of chips, for one choice or for several. It keeps no selection:
 * it asks `isChosen` about each option on every render and reports a tap through `onPress`, so the
 * caller decides whether a tap sets or toggles.
 */
import { StyleSheet, View } from 'react-native';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { shareOfRow } from '#/ui/shareOfRow';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { leadPicture } from './leadPicture';

type Props<Value> = {
  /**
   * `value` is the React key too, so it must be unique within the list.
   */
  options: readonly { name: string; value: Value }[];
  isChosen: (value: Value) => boolean;
  /**
   * Also called for a chip that is already chosen.
   */
  onPress: (value: Value) => void;
  /** Several can be chosen: each has a tick of its own. */
  isMultiple?: boolean;
};

/** Three to a row. */
export const OptionChips = <Value extends string | number>({
  options,
  isChosen,
  onPress,
  isMultiple = false,
}: Props<Value>) => (
  <View style={styles.chips}>
    {options.map(({ name, value }) => {
      const isOn = isChosen(value);
      return (
        <View key={value} style={styles.third}>
          <Touchable
            role={isMultiple ? 'checkbox' : 'radio'}
            aria-checked={isOn}
            onPress={() => onPress(value)}
            style={[styles.chip, isOn && styles.chosen]}
          >
            <Text numberOfLines={1} style={[styles.name, isOn && styles.chosenName]}>
              {name}
            </Text>
            {isMultiple && isOn && (
              <CacheImage source={leadPicture('checked')} style={styles.tick} />
            )}
          </Touchable>
        </View>
      );
    })}
  </View>
);

/**
 * Each cell has half the gap as padding and the container takes that half back as a negative
 * margin: 4 + 4 = 8 between chips, 4 - 4 = 0 at the outer edges.
 */
const GAP = 8;

/**
 * The transparent border keeps a chip's size the same when it is chosen and the border gets its
 * colour. The tick's -1 offsets lay it over that border.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  third: { width: shareOfRow(3), padding: GAP / 2 },
  chip: {
    height: 34,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radii.m,
    overflow: 'hidden',
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  name: { fontSize: 13, lineHeight: 18, color: colors.title },
  chosenName: { fontWeight: '500', color: colors.brand },
  tick: { position: 'absolute', right: -1, bottom: -1, width: 16, height: 16 },
});

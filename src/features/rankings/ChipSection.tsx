/*
 * Draws a heading and a wrapping row of chips that behave as radio buttons. It keeps no state: the
 * caller says which chip is chosen, handles the press and sets the width, on which the number in a
 * row depends.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

export type ChipGroup = {
  title: string;
  /**
   * The name is also the React key, so it must be unique within its group.
   */
  chips: { name: string; isChosen: boolean; onPress: () => void }[];
};

/**
 * A name of 7 characters is still set in size 13, one of 8 in size 12.
 */
const LONG_NAME = 7;

/** A heading over chips, three a row. */
export const ChipSection = ({ title, chips, chipWidth }: ChipGroup & { chipWidth: number }) => (
  <View>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.chips}>
      {chips.map(({ name, isChosen, onPress }) => (
        <Touchable
          key={name}
          role="radio"
          aria-checked={isChosen}
          onPress={onPress}
          style={[styles.chip, { width: chipWidth }, isChosen && styles.chosen]}
        >
          <Text
            numberOfLines={1}
            style={{
              fontSize: name?.length > LONG_NAME ? 12 : 13,
              color: isChosen ? colors.brand : colors.title,
            }}
          >
            {name}
          </Text>
        </Touchable>
      ))}
    </View>
  </View>
);

/**
 * An unchosen chip has a transparent border of the same width, so choosing it changes colours
 * without moving the text.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 10, fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    height: 28,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radii.s,
    backgroundColor: colors.fill,
  },
  chosen: { borderColor: colors.brand, backgroundColor: 'rgba(24, 144, 255, 0.15)' },
});

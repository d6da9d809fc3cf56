/*
 * Draws the promises as a grid of icons with short names, four to a row; an empty list gives an
 * empty grid.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

export type ServicePromise = { name?: string | null; icon?: string | null };

/**
 * Names are the keys, so they must differ. Replacing by a string removes only the first full-width
 * comma.
 */
export const PromiseGrid = ({ promises }: { promises: readonly ServicePromise[] }) => (
  <View style={styles.grid}>
    {promises.map(({ name, icon }) => (
      <View key={name} style={styles.promise}>
        <Image source={icon} contentFit="contain" style={styles.icon} />
        <Text style={styles.name}>{name?.replace('，', '')}</Text>
      </View>
    ))}
  </View>
);

/**
 * There is padding on the left alone: four columns take WIDTH - 2 * PD_20, and the spare PD_20
 * keeps rounding from wrapping the fourth.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingLeft: PD_20 },
  promise: { width: (WIDTH - 2 * PD_20) / 4, alignItems: 'center', gap: 6 },
  icon: { width: 35, height: 40 },
  // Four characters a line: the comma stood between two such halves.
  name: {
    width: 64,
    height: 40,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.text,
  },
});

/*
 * Shows the five satisfaction levels as a row of radio buttons and hands the tapped one's id to
 * `onPress`. It keeps no state: the face whose id equals `level` gets the `_sel` picture and the
 * stronger label, so a tap shows only after the parent has passed the new level back.
 */
import { StyleSheet, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * The ids go to the server as levels, and the form splits them after 3. Each key is part of a
 * picture's file name.
 */
const satisfactionLevels = [
  { id: 1, key: 'very-dissatisfied', label: '非常不满意' },
  { id: 2, key: 'relatively-dissatisfied', label: '比较不满意' },
  { id: 3, key: 'commonly', label: '一般' },
  { id: 4, key: 'quite-satisfied', label: '比较满意' },
  { id: 5, key: 'very-satisfied', label: '非常满意' },
];

export const Faces = ({ level, onPress }: { level: number; onPress: (level: number) => void }) => (
  <View role="radiogroup" style={styles.row}>
    {satisfactionLevels.map(({ id, key, label }) => (
      <Touchable
        key={id}
        role="radio"
        aria-checked={id === level}
        onPress={() => onPress(id)}
        style={styles.face}
      >
        <SizedPicture
          source={`orv-app/search/${key}${id === level ? '_sel' : ''}.png`}
          width={36}
        />
        <Text style={[styles.label, id === level && styles.chosen]}>{label}</Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -8, paddingTop: 8 },
  face: { flex: 1, alignItems: 'center', gap: 8 },
  label: { fontSize: Math.min(11, adaptW(11)), lineHeight: 16, color: colors.faint },
  chosen: { fontWeight: '500', color: colors.title },
});

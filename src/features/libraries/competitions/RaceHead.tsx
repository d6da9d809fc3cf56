/*
 * Draws the coloured top of a competition's page: a faint emblem, a corner mark if it is
 * recommended, a badge with the state of enrolment, the name and the tags. The state and the tags
 * come from the shared text rules, so the component itself only lays them out.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { Award } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { stateOf, tagsOf } from './raceTexts';
import type { RaceDetailRecord } from './records';

export function RaceHead({ race }: { race: RaceDetailRecord }) {
  // The badge breaks the word after two characters, so 即将报名 becomes 即将 over 报名. The aria-label
  // keeps it whole for screen readers.
  const { word, color } = stateOf(race);
  return (
    <LinearGradient colors={['#1238C9', '#3F8BFF']} end={{ x: 1, y: 1 }} style={styles.head}>
      <View style={styles.emblem}>
        <Award size={150} color="#FFFFFF1F" />
      </View>
      {Number(race.is_recommend) === 1 && (
        <View style={styles.corner}>
          <Text style={styles.cornerWord}>推荐</Text>
        </View>
      )}
      <View style={[styles.state, { backgroundColor: color }]}>
        <Text
          aria-label={word}
          style={styles.stateWord}
        >{`${word.slice(0, 2)}\n${word.slice(2)}`}</Text>
      </View>
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {race.name}
      </Text>
      <View style={styles.tags}>
        {tagsOf(race.classes_arr ?? [], race).map((tag) => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
    </LinearGradient>
  );
}

/**
 * The corner square is 68 wide and starts at -34, so its centre lies on the head's own corner, and
 * the hidden overflow cuts off what sticks out. Turning it by -45 degrees makes its bottom side
 * face into the head, which is why flex-end puts the word in the visible part. A new size needs
 * both offsets set to half of it.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 160,
    gap: 14,
    marginBottom: 10,
    padding: PD_20,
    paddingTop: 50,
    overflow: 'hidden',
  },
  emblem: { position: 'absolute', right: -10, bottom: -36 },
  /** A square on its point, of which the head's edges leave a triangle. */
  corner: {
    position: 'absolute',
    top: -34,
    left: -34,
    width: 68,
    height: 68,
    justifyContent: 'flex-end',
    alignItems: 'center',
    backgroundColor: '#FF8A4C',
    transform: [{ rotate: '-45deg' }],
  },
  cornerWord: { fontSize: 11, lineHeight: 18, fontWeight: '600', color: colors.white },
  state: {
    position: 'absolute',
    top: 0,
    right: PD_20,
    width: 36.5,
    height: 41.5,
    justifyContent: 'center',
    borderBottomLeftRadius: radii.m,
    borderBottomRightRadius: radii.m,
  },
  stateWord: {
    fontSize: 12,
    lineHeight: 15,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.white,
  },
  name: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.white },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#FFFFFF99',
    borderRadius: radii.s,
    fontSize: 12,
    lineHeight: 20,
    color: colors.white,
  },
});

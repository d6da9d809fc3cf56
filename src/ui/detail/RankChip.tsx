/*
 * Shows a university's places in rankings as chips and opens the board of the one that is pressed.
 * RankChip only draws; RankLinks makes each chip touchable, and its handler first records the
 * board's id, then pushes the board's screen with the university as index. The links come as a
 * bare list, so the parent lays them out, and without ranks there is nothing.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { ChevronRight } from '../icons';
import { SizedPicture } from '../pictures/SizedPicture';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { radii } from '../theme';
import { usePressGuard } from '../usePressGuard';
import type { PostRecord } from './PostRecord';

/**
 * The keys are also the type of a rank's name, so another ranking needs its picture here first.
 * The widths differ because all three are drawn 18 high.
 */
const BADGES = {
  QS: { source: 'orv-app/univ/QS.png', width: 27 },
  'U.S.News': { source: 'orv-app/univ/USnews.png', width: 48 },
  Times: { source: 'orv-app/univ/times.png', width: 48 },
};
const AMBER = '#B8660B';

/** A university's place in a ranking, and the id of that ranking's board. */
type Rank = { name: keyof typeof BADGES; value?: Id | null; ranklibid?: Id | null };

/**
 * The value goes into the text as it comes: 3 reads 第3名.
 */
export const RankChip = ({ rank: { name, value } }: { rank: Rank }) => (
  <View style={styles.chip}>
    <SizedPicture {...BADGES[name]} height={18} />
    <Text style={styles.place}>{`第${value}名`}</Text>
    <ChevronRight size={10} color={AMBER} />
  </View>
);

type Props = { ranks: readonly Rank[]; university?: Id | null; postAnalyticsData: PostRecord };

/** Chips for a row, each of which opens its board at the university. */
export function RankLinks({ ranks, university, postAnalyticsData }: Props) {
  const navigation = useNavigation();
  // Past the router, which would otherwise be the one to drop a second tap.
  const jumpRankHome = usePressGuard(({ ranklibid: id }: Rank) => {
    postAnalyticsData({ button_id: ClickTypes.RankDetail, related_id: id });
    navigation.dispatch(StackActions.push('rankdetail', { id, index: university, indexType: 1 }));
  });
  // The name serves as the key, so a ranking may stand only once in ranks.
  return ranks.map((rank) => (
    <Touchable
      key={rank.name}
      aria-label={`${rank.name}第${rank.value}名`}
      hitSlop={6}
      onPress={() => jumpRankHome(rank)}
    >
      <RankChip rank={rank} />
    </Touchable>
  ));
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingRight: 4,
    borderRadius: radii.s,
    backgroundColor: '#FFF3E3',
  },
  place: { fontSize: 11, lineHeight: 18, color: AMBER },
});

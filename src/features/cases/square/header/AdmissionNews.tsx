/*
 * Draws the total number of cases, a growth badge when there is one, and a ticker of the newest
 * cases. The figures come from the home store's `caseSquareCard`; the block is an observer, so it
 * redraws when they change, and it loads nothing itself. Order matters in the markup: the absolute
 * ground picture comes first to lie behind the rest, and the fade comes last to cover the lower
 * part of the ticker.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { adaptW, BaseStyle, WIDTH } from '#/core/device/layout';
import { useHomeStore } from '#/core/state/useStores';
import { GradientOver } from '#/ui/GradientOver';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { art } from '../art';
import { growthBadge } from './growthBadge';
import { NewsTicker } from './NewsTicker';

/**
 * The height of both the block and its ground picture, so that the two end together.
 */
const BLOCK = adaptW(257);

/** How many cases there are, and the newest of them. */
export const AdmissionNews = observer(function AdmissionNews({
  onPress,
}: {
  /**
   * Goes to the ticker as it is; the head above it takes no presses.
   */
  onPress: (id: Id) => void;
}) {
  const { caseSquareCard } = useHomeStore();
  // A falsy result leaves the badge out. The plus sign is added in the markup, so a count of 5 is
  // shown as '+5'.
  const growth = growthBadge(caseSquareCard);
  return (
    <View style={styles.block}>
      <SizedPicture source={art('head_bg')} width={WIDTH} height={BLOCK} style={styles.ground} />
      <View style={styles.head}>
        <View style={BaseStyle.row}>
          <SizedPicture source={art('report')} width={16} height={21} />
          <Text style={styles.title}>录取捷报</Text>
        </View>
        <View style={styles.figures}>
          <SizedPicture source={art('streak')} width={150} height={30} style={styles.streak} />
          <Text style={styles.unit}>总计</Text>
          <Text style={styles.total}>{caseSquareCard.total_count}</Text>
          <Text style={styles.unit}>枚</Text>
          {growth && (
            <View style={styles.badge}>
              <Text numberOfLines={1} style={styles.growth}>
                {growth.label}
                <Text style={styles.added}>+{growth.count}</Text>
              </Text>
            </View>
          )}
        </View>
      </View>
      <NewsTicker cases={caseSquareCard.newest_cases} onPress={onPress} />
      <GradientOver colors={['#FFFFFF00', colors.white]} style={styles.fade} />
    </View>
  );
});

/**
 * The streak is absolute, so it takes no room in the row of figures and the texts lie over it. On
 * windows narrower than 360 the head's gap shrinks from 10 to 2. The negative top margin pulls the
 * block up by 10 towards what stands above it.
 */
const styles = StyleSheet.create({
  block: { height: BLOCK, marginTop: -10 },
  ground: { position: 'absolute' },
  head: { height: adaptW(105), gap: WIDTH < 360 ? 2 : 10, paddingTop: adaptW(27), paddingLeft: 30 },
  title: { marginLeft: 6, fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
  figures: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  streak: { position: 'absolute', left: 5, bottom: -5 },
  unit: { fontSize: 13, lineHeight: 22, color: colors.white },
  total: { fontSize: 30, lineHeight: 34, fontWeight: '600', color: '#FFE066' },
  badge: {
    minWidth: adaptW(90),
    height: adaptW(18),
    justifyContent: 'center',
    alignItems: 'center',
    marginLeft: 6,
    marginBottom: 3,
    paddingHorizontal: 6,
    borderRadius: 9,
    borderBottomLeftRadius: 0,
    backgroundColor: '#FFF4DC',
  },
  growth: { fontSize: 11, lineHeight: 16, color: '#7A4A12' },
  added: { fontSize: 13, fontWeight: '600', color: '#F2600C' },
  fade: {
    position: 'absolute',
    left: 10,
    right: 10,
    bottom: adaptW(10),
    height: 80,
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
  },
});

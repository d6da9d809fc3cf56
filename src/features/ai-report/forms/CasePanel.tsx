/*
 * Shows admission cases as a swipeable row of cards with a progress dot for each, under a ribbon
 * title chosen by the kind of case. The server's module comes in as a prop and may be missing or
 * incomplete. One shared value, progress, ties the parts together: it is handed to the carousel,
 * and the card wrappers and dots derive their look from it in worklets, without a React render per
 * frame. A tap on a card posts the analytics record and then opens the case's page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { ClickTypes } from '#/api/analytics';
import { adaptW, createAdaptiveStyleSheet, WIDTH } from '#/core/device/layout';
import type { Loose } from '#/core/values/Loose';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { Carousel } from '#/ui/lists/Carousel';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { type CaseModuleItem, OfferCaseCard } from './OfferCaseCard';

export type CaseModule = Loose<{
  user_buniv_name: string;
  scene_type: string;
  cases: CaseModuleItem[];
}>;

const SAME_SCHOOL = '同校学长学姐录取案例';
/**
 * A scene that is missing or not listed here gets the same-school title. The question below the
 * ribbon is stricter: it needs scene_type to be exactly 'same_school' and a school name.
 */
const TITLES = new Map([
  ['same_rank', '同层次院校学长学姐录取案例'],
  ['hot', '近期热门的名校录取案例'],
]);

/**
 * 246 is the card's height in OfferCaseCard, so a neighbour shrinks to 230, about 0.935 of it. A
 * new card height has to be carried over to here.
 */
const CASE_CARD_SIDE_SCALE = 230 / 246;
const DOT_WIDTH = adaptW(5);
const DOT_ACTIVE_WIDTH = adaptW(14);
/**
 * Extra width for the first and last dot.
 */
const DOT_SKEW_CUT = adaptW(1.2);

type Props = { module?: CaseModule; top_cust_school_name?: string | null; post: PostRecord };

/** Where students like this one were admitted. */
export function CasePanel({ module = {}, top_cust_school_name, post }: Props) {
  // Counted in cards, since it is compared with a card's index: 1.5 means halfway between the
  // second and the third.
  const progress = useSharedValue(0);
  // Anything but an array becomes an empty list, which leaves out the carousel and the dots but
  // keeps the ribbon. The case_id must be unique within the list, as the dots use it as their key.
  const cases = Array.isArray(module.cases) ? module.cases : [];
  const open = ({ case_id }: CaseModuleItem) => {
    post({ button_id: ClickTypes.CaseDetail, related_id: case_id });
    newRouteTo(addressTo('case', { id: case_id }));
  };
  return (
    <View style={styles.panel}>
      <LinearGradient colors={['#2538FF', '#4D8DFF']} end={{ x: 1, y: 0 }} style={styles.ribbon}>
        <Text style={styles.title}>{TITLES.get(module.scene_type ?? '') ?? SAME_SCHOOL}</Text>
      </LinearGradient>
      {Boolean(top_cust_school_name) && module.scene_type === 'same_school' && (
        <View style={styles.question}>
          <Text style={styles.questionText}>来自{top_cust_school_name}的学长学姐最后</Text>
          <View>
            <View style={styles.highlight} />
            <Text style={styles.questionText}>都去了哪里？</Text>
          </View>
        </View>
      )}
      {cases.length > 0 && (
        <>
          <Carousel
            data={cases}
            width={WIDTH - adaptW(42)}
            itemWidth={adaptW(272)}
            neighbourScale={0.95}
            progress={progress}
            style={styles.window}
            renderItem={(item, index) => (
              <Lowered index={index} progress={progress}>
                <OfferCaseCard item={item} onPress={() => open(item)} />
              </Lowered>
            )}
          />
          <View style={styles.dots}>
            {cases.map(({ case_id }, index) => (
              <CaseProgressItem
                key={case_id}
                index={index}
                progress={progress}
                isOuter={index === 0 || index === cases.length - 1}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

type Place = { index: number; progress: SharedValue<number> };

/**
 * How far a card is from the centre, cut off at 1, so that cards further away look like direct
 * neighbours. At progress 1.25, index 1 gives 0.25, index 2 gives 0.75 and index 3 gives 1 instead
 * of 1.75.
 */
function distanceOf(index: number, progress: number) {
  'worklet';
  // The directive above lets the animated styles call this on the UI thread; without it the call
  // from their worklets would fail.
  return Math.min(1, Math.abs(index - progress));
}

function Lowered({ index, progress, children }: Place & { children: ReactNode }) {
  // Squeezes the height alone: 1 at the centre, about 0.967 halfway, about 0.935 for a neighbour.
  const scaled = useAnimatedStyle(() => {
    const distance = distanceOf(index, progress.get());
    return { transform: [{ scaleY: interpolate(distance, [0, 1], [1, CASE_CARD_SIDE_SCALE]) }] };
  });
  return <Animated.View style={[styles.item, scaled]}>{children}</Animated.View>;
}

function CaseProgressItem({ index, progress, isOuter }: Place & { isOuter: boolean }) {
  const cut = isOuter ? DOT_SKEW_CUT : 0;
  // Halfway between two cards both their dots are 9.5 wide before scaling, the mean of 14 and 5,
  // plus the cut for an outer one. The slant comes from styles.dot; a transform added here would
  // replace it, not join it.
  const look = useAnimatedStyle(() => {
    const distance = distanceOf(index, progress.get());
    return {
      width: interpolate(distance, [0, 1], [DOT_ACTIVE_WIDTH, DOT_WIDTH]) + cut,
      backgroundColor: interpolateColor(distance, [0, 1], ['#2538FF', '#B9C7D8']),
    };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

const styles = createAdaptiveStyleSheet({
  panel: {
    alignItems: 'center',
    paddingVertical: 14,
    borderRadius: 14,
    backgroundColor: '#FFFFFFF2',
  },
  ribbon: { paddingHorizontal: 14, paddingVertical: 5, borderRadius: 13 },
  title: { fontSize: 14, lineHeight: 16, fontWeight: '700', color: colors.white },
  question: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: 10,
    paddingHorizontal: 14,
  },
  questionText: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: colors.title },
  highlight: {
    position: 'absolute',
    left: 0,
    right: 6,
    bottom: 1,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#FFE08A',
  },
  window: { marginTop: 12, overflow: 'hidden' },
  item: { paddingHorizontal: 8 },
  dots: { flexDirection: 'row', gap: adaptW(2), marginTop: 12 },
  dot: { height: 4, transform: [{ skewX: '-12deg' }] },
});

/*
 * Floats a dark bubble near the bottom of a university's page while useRankBubble returns a text,
 * and draws nothing otherwise. The hook settles both the wording and the timing, so the component
 * is left with the placing: it works out the distance from the bottom for guests and for iOS. A
 * tap on the bar goes to the caller's onPress.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, IS_IOS, WIDTH } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { UnivBaseInfo } from './UnivBaseInfo';
import { BUBBLE_FADE, useRankBubble } from './useRankBubble';

type Props = { id: Id; baseInfo: UnivBaseInfo; caseCount: number; onPress: () => void };

/**
 * The last two digits are the opacity, E6 or about 90 %. The bar and its pointer share the colour,
 * so that they look like one shape.
 */
const DARK = '#262626E6';
/** The bar that invites guests to log in, and the room around it. */
const GUEST_BAR = adaptW(48) + 16;

/** Points at the consultant in the foot, with a word on the university's rank. */
export const RankBubble = observer(function RankBubble(props: Props) {
  const { id, baseInfo, caseCount, onPress } = props;
  const text = useRankBubble(id, baseInfo, caseCount);
  // Read from the store inside the observer, so a login while the bubble shows moves it down by
  // GUEST_BAR.
  const isGuest = !useUserStore().info?.token;
  const insets = useSafeAreaInsets();
  // This return has to stay below the hooks, which React needs in the same order on each render.
  // An empty text unmounts the view, so the fade plays again for the next text.
  if (!text) return null;
  // A guest on iOS with an inset of 34 gets 68 + GUEST_BAR + 34; a logged-in user on Android gets
  // 68.
  const bottom = 68 + (isGuest ? GUEST_BAR : 0) + (IS_IOS ? insets.bottom : 0);
  return (
    <Animated.View
      entering={FadeIn.delay(BUBBLE_FADE.delay).duration(BUBBLE_FADE.duration)}
      style={[styles.place, { bottom }]}
    >
      <Touchable activeOpacity={0.8} onPress={onPress} style={styles.bubble}>
        <Image source={contentUrl('orv-app/univ/qs_bubble.png')} style={styles.icon} />
        <Text style={styles.text}>{text}</Text>
        <ChevronRight size={14} color={colors.white} />
      </Touchable>
      <View style={styles.pointer} />
    </Animated.View>
  );
});

/**
 * The pointer is a triangle made of borders: with no width and no bottom border, the coloured top
 * border narrows downwards between two transparent sides, 12 wide and 6 high.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 18, zIndex: 20, maxWidth: WIDTH - 36 },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: radii.m,
    backgroundColor: DARK,
  },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.white },
  pointer: {
    width: 0,
    marginLeft: 10,
    borderWidth: 6,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: DARK,
  },
});

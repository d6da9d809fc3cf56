import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { adaptW, HEIGHT_NAVBAR, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { formatDate } from '#/core/time/formatDate';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

const COME = 500;
const STAY = 5000;
const GO = 600;

/** Tells under the sign-in icon what signing in brings: once a day, for a few seconds. */
export const SignInBubble = observer(function SignInBubble({
  customStyle,
}: {
  customStyle?: StyleProp<ViewStyle>;
}) {
  const { today_tips } = useUserStore();
  const [isShown, setShown] = useState(false);
  const size = useSharedValue(0);
  const growth = useAnimatedStyle(() => ({
    opacity: size.get(),
    transform: [{ scale: size.get() }],
  }));

  useEffect(() => {
    void takeTodaysTurn().then(setShown);
  }, []);
  useEffect(() => {
    if (!isShown) return;
    size.set(withTiming(1, { duration: COME }));
    // By the clock: whoever wants no motion would have no time to read it, since that skips all waits, too.
    const stopGoing = clock.after(COME + STAY, () => size.set(withTiming(0, { duration: GO })));
    const stopHiding = clock.after(COME + STAY + GO, () => setShown(false));
    return () => {
      stopGoing();
      stopHiding();
    };
  }, [isShown, size]);

  if (!isShown) return null;
  return (
    <Animated.View style={[styles.place, customStyle, growth]}>
      <View style={styles.tip} />
      <View style={styles.body}>
        <Text numberOfLines={1} style={styles.text}>
          {today_tips}
        </Text>
      </View>
    </Animated.View>
  );
});

/** Whether the bubble hasn't come up today. From now on it has. */
async function takeTodaysTurn(): Promise<boolean> {
  const key = `signinBubbleLastShownDate${stores.userStore.info?.id_guest ?? ''}`;
  const today = formatDate('yyyy-MM-dd');
  const { value } = await appStorage.getItem(key);
  if (value === today) return false;
  await appStorage.setItem(key, today);
  return true;
}

/** How far it reaches past the icon's right side. */
const OVERHANG = 35;

const styles = StyleSheet.create({
  // As wide as the screen allows: the icon, its parent, would squeeze the text.
  place: {
    position: 'absolute',
    top: HEIGHT_NAVBAR - 5,
    right: -OVERHANG,
    zIndex: 10,
    width: WIDTH - 28,
    alignItems: 'flex-end',
    transformOrigin: 'right top',
    pointerEvents: 'none',
  },
  tip: {
    marginRight: 46,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderBottomWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: '#FF3767',
  },
  body: {
    maxWidth: '100%',
    height: adaptW(36),
    paddingHorizontal: adaptW(10),
    justifyContent: 'center',
    borderRadius: 10,
    backgroundImage: 'linear-gradient(90deg, #FE7117, #FF247D)',
  },
  text: { fontSize: adaptW(12), fontWeight: 'bold', color: colors.white },
});

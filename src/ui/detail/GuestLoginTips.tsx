/*
 * Shows a bar near the bottom of a page while the user store holds no token, and starts the login
 * when it is pressed. As an observer it reads the token during render, so it disappears once the
 * store has one. The A/B group lives in local state, begins with the global value and follows the
 * debugAbTestChanged event. Both looks, the drawn banner and the plain bar, share their place and
 * the press handler.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { adaptW, IS_ANDROID, PD_14, WIDTH } from '#/core/device/layout';
import { globals } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { getCurrentPageId } from '#/navigation/pageIds';
import { ChevronRight } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { usePressGuard } from '../usePressGuard';
import { LoginTipsPicture } from './LoginTipsPicture';

/**
 * Merged into the AppEvents of the events module, so that the listener below is known to get a
 * string, as setGroup expects.
 */
declare module '#/core/state/events' {
  interface AppEvents {
    /** A developer has put the app into this A/B group. */
    debugAbTestChanged: string;
  }
}

type Props = {
  /** Above the home indicator. */
  bottom?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The banner's height follows from this width in the ratio of 362 to 50: a width of 362 gives 50,
 * and 724 would give 100.
 */
const BAR_WIDTH = WIDTH - 2 * PD_14;

function logIn() {
  // Not awaited: the login starts without waiting for the record to be sent.
  void sendAnylysisData({
    type: EventTypes.ButtonEvent,
    page: getCurrentPageId(),
    button_id: ClickTypes.LoginGuideBar,
    abtest: globals.AB_TEST,
  });
  void stores.onePassStore.login();
}

/** Floats over the content and invites guests to log in. Half of the Android phones see a picture. */
export const GuestLoginTips = observer(function GuestLoginTips({ bottom = 64, style }: Props) {
  // The lower inset is added to bottom: with an inset of 34 and the default of 64 the bar stands
  // 98 above the edge.
  const insets = useSafeAreaInsets();
  const [group, setGroup] = useState(globals.AB_TEST);
  // What events.on gives back is the effect's cleanup, which React runs when the bar is unmounted.
  useEffect(() => events.on('debugAbTestChanged', setGroup), []);
  const press = usePressGuard(logIn);

  if (useUserStore().info?.token) return null;
  const place = [styles.place, { bottom: insets.bottom + bottom }];
  if (IS_ANDROID && group.includes('b')) {
    return (
      <Touchable aria-label="去登录" onPress={() => press()} style={[place, style]}>
        <LoginTipsPicture width={BAR_WIDTH} height={(BAR_WIDTH * 50) / 362} />
      </Touchable>
    );
  }
  return (
    <Touchable onPress={() => press()} style={[place, styles.bar, style]}>
      <Text numberOfLines={1} style={styles.text}>
        登录解锁更多留学信息
      </Text>
      <Text style={styles.link}>去登录</Text>
      <ChevronRight size={14} color={ORANGE} />
    </Touchable>
  );
});

/**
 * Must stand before styles, which read it while the module loads. The component above reads it
 * only when it renders.
 */
const ORANGE = '#FF9A3D';

const styles = StyleSheet.create({
  place: { position: 'absolute', left: PD_14, width: BAR_WIDTH },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: adaptW(48),
    paddingHorizontal: 16,
    borderRadius: radii.m,
    backgroundColor: '#262626E6',
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.white },
  link: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: ORANGE },
});

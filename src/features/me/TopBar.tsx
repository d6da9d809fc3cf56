/*
 * Draws the settings, sign-in and message buttons in a bar fixed to the top of the page. The page
 * passes in whether it is scrolled, and the user store supplies the sign-in state. Each handler
 * records its click first and then navigates.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { HEIGHT_HEADER, HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { UnreadBadge } from '#/ui/detail/UnreadBadge';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { SignInIcon } from '#/ui/header/SignInIcon';
import { signInPage } from '#/ui/header/signInPage';
import { MessageSquareText, Settings } from '#/ui/icons';
import { colors } from '#/ui/theme';
import type { MeRecord } from './useMeRecord';

type Props = { isScrolled: boolean; record: MeRecord };

/** Lies over the page and gets a ground once something passes under it. */
export const TopBar = observer(function TopBar({ isScrolled, record }: Props) {
  const { info, is_sign } = useUserStore();

  const openSettings = () => {
    record(ClickTypes.Setting);
    newRouteTo('setting');
  };
  // Signed in or not, the student is meant for the same page: with user info it opens at once,
  // otherwise its address goes along to the login. A student who has already signed in today can
  // still open it, as is_sign changes just the label and the icon.
  const openSignIn = () => {
    record(ClickTypes.SignIn);
    if (info) newRouteTo(signInPage());
    else void stores.onePassStore.login(signInPage());
  };
  const openMessages = () => {
    record(ClickTypes.Message);
    newRouteTo('msgcenter');
  };

  return (
    <View style={[styles.bar, isScrolled && styles.scrolled]}>
      <HeaderButton label="设置" onPress={openSettings} style={styles.button}>
        <Settings size={24} color={colors.title} />
      </HeaderButton>
      <View style={styles.right}>
        <HeaderButton
          label={is_sign ? '今日已签到' : '签到'}
          onPress={openSignIn}
          style={styles.button}
        >
          <SignInIcon isSigned={is_sign} />
        </HeaderButton>
        <HeaderButton label="消息" onPress={openMessages} style={styles.button}>
          <MessageSquareText size={24} color={colors.title} />
          <UnreadBadge />
        </HeaderButton>
      </View>
    </View>
  );
});

/**
 * The bar takes no room in the layout, so the page below pads its content by the same
 * HEIGHT_HEADER. That height includes the status bar, which the top padding keeps free of buttons.
 * Without the scrolled style no ground is set and the page's gradient shows through.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: HEIGHT_HEADER,
    paddingTop: HEIGHT_STATUSBAR,
    paddingHorizontal: 4,
  },
  scrolled: { backgroundColor: colors.white },
  right: { flexDirection: 'row' },
  button: { width: HEIGHT_NAVBAR },
});

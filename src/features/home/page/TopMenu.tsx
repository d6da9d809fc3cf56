/*
 * Draws the row at the top of the home tab: two titles that act as tabs, then the sign-in and
 * message buttons. Which title is selected comes from the home store; a press only reports its
 * number through onPressTitle. Badges and the bubble follow the user store, and both buttons
 * record the tap and then go through the login of onePassStore with the page to reach.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ClickTypes } from '#/api/analytics';
import { adaptW, HEIGHT_NAVBAR, PD_14 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useHomeStore, useUserStore } from '#/core/state/useStores';
import { UnreadBadge } from '#/ui/detail/UnreadBadge';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { SignInIcon } from '#/ui/header/SignInIcon';
import { signInPage } from '#/ui/header/signInPage';
import { MessageSquareText } from '#/ui/icons';
import { RedDot } from '#/ui/RedDot';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { SignInBubble } from '../blocks/SignInBubble';
import { recordTap } from '../recordTap';

/**
 * The order carries meaning: a title's place is the page number that is compared with selectId and
 * passed to onPressTitle.
 */
const TITLES = ['首页', '动态'];
/**
 * The place of 动态 in TITLES, the one title that can carry the red dot. Move it when the titles
 * change order.
 */
const FOLLOW = 1;

/**
 * The target is worked out at the press, not when the menu is drawn. `void` marks that nobody
 * waits for the login.
 */
function openSignIn() {
  recordTap('', ClickTypes.SignIn);
  void stores.onePassStore.login(signInPage());
}

function openMessages() {
  recordTap('', ClickTypes.Message);
  void stores.onePassStore.login('msgcenter');
}

/** The home tab's two pages by name, and what the student may not miss. */
export const TopMenu = observer(function TopMenu({
  onPressTitle,
}: {
  onPressTitle: (page: number) => void;
}) {
  const { selectId } = useHomeStore();
  const user = useUserStore();
  // All the conditions must hold: not signed in today, both tip fields filled, and
  // firstSignTipsClose set. Boolean reduces the tips to true or false; a 0 left in the JSX would
  // be drawn as bare text, which React Native refuses outside a Text.
  const hasBubble =
    !user.is_sign && Boolean(user.show_tips && user.today_tips) && user.firstSignTipsClose;

  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.titles}>
        {TITLES.map((title, page) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={page === selectId}
            hitSlop={{ top: 10, bottom: 10, left: 8, right: 8 }}
            onPress={() => onPressTitle(page)}
          >
            <Text style={[styles.title, page === selectId && styles.selected]}>{title}</Text>
            {page === selectId && <Underline />}
            {page === FOLLOW && user.showFollowRedDot && Boolean(user.info?.token) && <RedDot />}
          </Touchable>
        ))}
      </View>
      <HeaderButton
        label={user.is_sign ? '今日已签到' : '签到'}
        onPress={openSignIn}
        style={styles.signIn}
      >
        <SignInIcon isSigned={user.is_sign} />
        {hasBubble && <SignInBubble />}
      </HeaderButton>
      <HeaderButton label="消息" onPress={openMessages} style={styles.messages}>
        <MessageSquareText size={24} color={colors.title} />
        <UnreadBadge />
      </HeaderButton>
    </View>
  );
});

/**
 * The curve runs from (3, 3) to (37, 3) and dips to 5.5 in the middle. With half the stroke, 1.75,
 * it reaches 7.25 and so stays within the 8 of the viewBox; a thicker stroke or a deeper bend
 * would be cut off.
 */
const Underline = () => (
  <Svg width={adaptW(40)} height={adaptW(8)} viewBox="0 0 40 8" style={styles.line}>
    <Path
      d="M3 3q17 5 34 0"
      stroke={colors.brand}
      strokeWidth={3.5}
      strokeLinecap="round"
      fill="none"
    />
  </Svg>
);

/**
 * The underline starts at 26, within the selected title's line height of 28, and hangs out below
 * it. Being absolute, it adds nothing to the height of the tab.
 */
const styles = StyleSheet.create({
  row: { zIndex: 2, height: HEIGHT_NAVBAR, flexDirection: 'row', alignItems: 'center' },
  titles: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: adaptW(16),
    paddingLeft: PD_14,
    paddingBottom: 6,
  },
  title: { fontSize: 16, lineHeight: 24, color: colors.text },
  selected: { fontSize: 20, lineHeight: 28, fontWeight: '500', color: colors.title },
  line: { position: 'absolute', left: 0, top: 26 },
  signIn: { position: 'absolute', right: 48, width: 35 },
  messages: { position: 'absolute', right: PD_14, width: 35 },
});

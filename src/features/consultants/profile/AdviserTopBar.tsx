/*
 * Draws the bar over a consultant's page, with back, share and more buttons that change colour as
 * the page scrolls. One derived offset drives FadingBar, the back arrow and the light or dark
 * choice, so they change together. The colour of the labels, icons and status bar needs a React
 * render, so a reaction carries it from the UI thread into state.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type SharedValue, useAnimatedReaction, useDerivedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { AdviserProfile } from '#/cards/records';
import { stores } from '#/core/state/stores';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { RedDot } from '#/ui/RedDot';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { barAt } from '../barAt';
import { FadingBar } from '../FadingBar';
import { AnimatedBack } from './AnimatedBack';

type Props = {
  id: string;
  scrollY: SharedValue<number>;
  profile: AdviserProfile | null;
  share?: ShareParams;
};

/** Beyond all fading. */
const FAR_DOWN = 1_000;

/**
 * As an observer it is drawn again when `new_badge` changes, which shows or hides the red dot.
 */
export const AdviserTopBar = observer(function AdviserTopBar({
  id,
  scrollY,
  profile,
  share,
}: Props) {
  // Without the profile there is no dark picture, and white signs would be unseen.
  const isOverPicture = profile !== null;
  // Follows the real scroll once a profile arrives; until then it stays at 1000, wherever the page
  // is.
  const offset = useDerivedValue(() => (isOverPicture ? scrollY.get() : FAR_DOWN));
  const [isDark, setDark] = useState(true);
  useAnimatedReaction(
    () => barAt(offset.get()).isDark,
    (now, before) => {
      // On the first run `before` is null, so the state is set even without a scroll. That
      // corrects the initial `true` when the bar starts over the picture.
      if (now !== before) scheduleOnRN(setDark, now);
    },
  );

  const pageInfo = { page: PageNames.Adviser, f_related_id: id };
  const onShare = () => {
    // With nothing to share yet, the press is not recorded either.
    if (!share) return;
    recordPageClick(pageInfo, ClickTypes.ShareRt);
    stores.appStore.showShareMenu(share, pageInfo);
  };
  const label = [styles.label, { color: isDark ? colors.title : colors.white }];

  return (
    <FadingBar
      scrollY={offset}
      adviser={profile}
      backIcon={<AnimatedBack size={32} scrollY={offset} />}
    >
      <FocusAwareStatusBar barStyle={isDark ? 'dark-content' : 'light-content'} />
      <HeaderButton label="分享" onPress={onShare} style={styles.button}>
        <HeaderIcon name="share" isDark={isDark} size={20} />
        <Text style={label}>分享</Text>
      </HeaderButton>
      <HeaderButton
        label="更多"
        onPress={() => stores.appStore.openTopMenu(true, pageInfo)}
        style={[styles.button, styles.last]}
      >
        <HeaderIcon name="more" isDark={isDark} size={20} />
        <Text style={label}>更多</Text>
        {Boolean(stores.userStore.new_badge) && <RedDot size={7} style={styles.dot} />}
      </HeaderButton>
    </FadingBar>
  );
});

const styles = StyleSheet.create({
  button: { width: 42 },
  last: { marginRight: 8 },
  label: { fontSize: 10, lineHeight: 14 },
  dot: { top: 4, right: 6, backgroundColor: colors.accent },
});

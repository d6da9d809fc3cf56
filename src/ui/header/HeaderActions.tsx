import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { ClickTypes, EventTypes } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import { ShareChannel, type SharePageInfo, type ShareParams } from '#/navigation/share/ShareParams';
import { CacheImage } from '../pictures/CacheImage';
import { RedDot } from '../RedDot';
import { colors } from '../theme';
import { HeaderButton } from './HeaderButton';
import { HeaderIcon } from './HeaderIcon';

export type HeaderActionsProps = {
  /** No buttons at all at the right. */
  hiddenRight?: boolean;
  hasFollow?: boolean;
  /** The page's subject is followed. */
  collect?: boolean;
  onPressFollow?: () => void;
  withSearch?: boolean;
  onPressPk?: () => void;
  /** What the share button shares. */
  shareOption?: ShareParams;
  /** All that the share button does, in place of sharing and recording. */
  onPressShare?: () => void;
  /** The share button is WeChat's icon, and it pulses. */
  showWxIcon?: boolean;
  /** Shares to WeChat at once, as a mini-program card. */
  onlyWxProgram?: boolean;
  /** The page in the web view shares by itself: the tap is only reported. */
  isWebView?: boolean;
  addLog?: (record: { type: number; button_id: number }) => void;
  /** The page in the records of the taps; without `page` there are none. */
  pageInfo?: SharePageInfo;
  /** In place of the app's top menu. */
  onPressMore?: () => void;
};

const FOLLOW_WIDTH = 78;
const FOLLOWED_WIDTH = 68;
const BUTTON_WIDTH = 32;
/** The dots of the last icon stand where the page's content ends. */
const PULLED_OUT = 12;

const canShare = ({ shareOption, onPressShare }: HeaderActionsProps) =>
  Boolean(shareOption ?? onPressShare);

/** The room that the buttons take, so that a title can stand in the middle of the screen. */
export function actionsWidth(props: HeaderActionsProps): number {
  if (props.hiddenRight) return 0;
  const { hasFollow, collect, withSearch, onPressPk } = props;
  const follow = hasFollow ? (collect ? FOLLOWED_WIDTH : FOLLOW_WIDTH) + 4 : 0;
  const others = [withSearch, onPressPk, canShare(props)].filter(Boolean).length;
  return follow + (others + 1) * BUTTON_WIDTH - PULLED_OUT;
}

/** The detail header's buttons: follow, search, compare, share, more. */
export function HeaderActions({ isDark, ...props }: HeaderActionsProps & { isDark: boolean }) {
  const { onPressMore, pageInfo } = props;

  const record = (button_id: number) => recordPageClick(pageInfo, button_id);
  const search = () => {
    record(ClickTypes.Search);
    newRouteTo('searchv2');
  };
  const share = (shareOption: ShareParams) => {
    record(props.showWxIcon ? ClickTypes.ShareWxIconClick : ClickTypes.ShareRt);
    const { appStore } = stores;
    if (!props.isWebView && props.onlyWxProgram) {
      void appStore.share(ShareChannel.miniProgram, shareOption, pageInfo);
    } else if (!props.isWebView) {
      appStore.showShareMenu(shareOption, pageInfo);
    }
    props.addLog?.({ type: EventTypes.ButtonEvent, button_id: ClickTypes.ShareRt });
  };

  return (
    <View style={styles.row}>
      {props.hasFollow && (
        <HeaderButton
          label={props.collect ? '已关注' : '关注'}
          onPress={props.onPressFollow}
          style={styles.follow}
        >
          <FollowPicture isDark={isDark} isFollowed={props.collect ?? false} />
        </HeaderButton>
      )}
      {props.withSearch && (
        <HeaderButton label="搜索" onPress={search} style={styles.button}>
          <HeaderIcon name="search" isDark={isDark} />
        </HeaderButton>
      )}
      {props.onPressPk && (
        <HeaderButton label="对比" onPress={props.onPressPk} style={styles.button}>
          <HeaderIcon name="pk" isDark={isDark} />
        </HeaderButton>
      )}
      {canShare(props) && (
        <HeaderButton
          label="分享"
          onPress={props.onPressShare ?? (() => props.shareOption && share(props.shareOption))}
          style={styles.button}
        >
          {props.showWxIcon ? <WechatIcon /> : <HeaderIcon name="share" isDark={isDark} />}
        </HeaderButton>
      )}
      <HeaderButton
        label="更多"
        onPress={onPressMore ?? (() => stores.appStore.openTopMenu(true, pageInfo))}
        style={[styles.button, styles.more]}
      >
        <HeaderIcon name="more" isDark={isDark} />
        <UnreadDot />
      </HeaderButton>
    </View>
  );
}

function FollowPicture({ isDark, isFollowed }: { isDark: boolean; isFollowed: boolean }) {
  const dark = isFollowed ? 'join-v2.png?t=2' : 'join-common.png?t=2';
  const light = isFollowed
    ? 'white-v4.png?t=2'
    : `join-common-white-v2.png?t=${globals.CACHE_TIME}`;
  const uri = contentUrl(`orv-app/univ/icon-top-${isDark ? dark : light}`);
  const width = isFollowed ? FOLLOWED_WIDTH : FOLLOW_WIDTH;
  return <CacheImage key={uri} source={{ uri }} style={{ width, height: 28 }} />;
}

const WechatIcon = () => (
  <Animated.View style={pulsing.icon}>
    <CacheImage
      source={{ uri: contentUrl('orv-app/univ/top-icon-share-wx.png') }}
      style={styles.icon}
    />
  </Animated.View>
);

/** Watches the store by itself, so that no screen is drawn anew for a message. */
const UnreadDot = observer(function UnreadDot() {
  return useUserStore().new_badge !== 0 && <RedDot size={7} style={styles.dot} />;
});

const pulsing = css.create({
  icon: {
    animationName: css.keyframes({
      from: { transform: [{ scale: 0.8 }] },
      to: { transform: [{ scale: 1.2 }] },
    }),
    animationDuration: 800,
    animationTimingFunction: 'ease',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  follow: { marginRight: 4 },
  button: { width: BUTTON_WIDTH },
  more: { marginRight: -PULLED_OUT },
  icon: { width: 28, height: 28 },
  dot: { top: 8, right: 2, backgroundColor: colors.accent },
});

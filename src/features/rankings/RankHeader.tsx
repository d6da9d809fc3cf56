/*
 * Draws a header with white icons that lies over the top of a page, with a back arrow, room for
 * the caller's content, and the share and more buttons. The caller decides by `isSolid` whether it
 * has a ground of its own. Both buttons open menus of the app store and hand it the same
 * `pageInfo`.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT_HEADER, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { useGoBack } from '#/ui/page/useGoBack';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { RedDot } from '#/ui/RedDot';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  /** It lies on its `ground`; otherwise the page shows through. */
  isSolid: boolean;
  /**
   * Drawn just when `isSolid` is true too. With null or an empty string the brand colour of
   * `styles.solid` stays in sight.
   */
  ground?: string | null;
  /**
   * False takes away both buttons, even when `share` is given.
   */
  hasButtons?: boolean;
  pageInfo: { page: number; f_related_id?: Id };
  /** Without it there is no share button. */
  share?: ShareParams;
  /** Between the back arrow and the buttons. */
  children?: ReactNode;
};

/** White on a picture, over the library and over an edition. */
export const RankHeader = observer(function RankHeader(props: Props) {
  const { isSolid, ground, hasButtons = true, pageInfo, share, children } = props;
  const goBack = useGoBack();
  const hasNews = useUserStore().new_badge !== 0;
  // The record of the click is not awaited, so the menu opens at once. The params come as an
  // argument because the button below exists just when `share` does, which spares a second check
  // here.
  const openShare = (params: ShareParams) => {
    void postClick(EventTypes.ButtonEvent, pageInfo.page, pageInfo, ClickTypes.ShareRt);
    stores.appStore.showShareMenu(params, pageInfo);
  };

  // The picture comes before the buttons, so they are painted over it.
  return (
    <View style={[styles.header, isSolid && styles.solid]}>
      <FocusAwareStatusBar barStyle="light-content" />
      {isSolid && ground ? (
        <SizedPicture source={ground} width={WIDTH} height={HEIGHT_HEADER} style={styles.ground} />
      ) : null}
      <HeaderButton label="返回" onPress={goBack} style={styles.back}>
        <HeaderIcon name="back" isDark={false} size={25} />
      </HeaderButton>
      <View style={styles.middle}>{children}</View>
      {hasButtons && share && <Action icon="share" label="分享" onPress={() => openShare(share)} />}
      {hasButtons && (
        <Action
          icon="more"
          label="更多"
          onPress={() => stores.appStore.openTopMenu(true, pageInfo)}
        >
          {hasNews && <RedDot size={7} style={styles.dot} />}
        </Action>
      )}
    </View>
  );
});

type ActionProps = {
  icon: 'share' | 'more';
  label: string;
  onPress: () => void;
  children?: ReactNode;
};

/**
 * `label` serves twice, as the label of the button and as the small text under the icon. Children
 * come last, so that the red dot lies over both.
 */
const Action = ({ icon, label, onPress, children }: ActionProps) => (
  <HeaderButton label={label} onPress={onPress} style={styles.action}>
    <HeaderIcon name={icon} isDark={false} size={22} />
    <Text style={styles.label}>{label}</Text>
    {children}
  </HeaderButton>
);

/**
 * The explicit height wins over the bottom edge from `absoluteFill`, so the header covers just the
 * top of the page. With `box-none` a touch between the buttons reaches the page beneath; `solid`
 * stands later in the style array and its `auto` keeps such touches in the header.
 */
const styles = StyleSheet.create({
  header: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    height: HEIGHT_HEADER,
    paddingTop: HEIGHT_STATUSBAR,
    paddingRight: 8,
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  solid: { backgroundColor: colors.brand, pointerEvents: 'auto' },
  ground: { position: 'absolute', top: 0, left: 0 },
  back: { width: 48, paddingLeft: 6 },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  action: { width: 36 },
  label: { fontSize: 9, lineHeight: 12, color: colors.white },
  dot: { top: 5, right: 4 },
});

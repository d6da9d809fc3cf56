import { StyleSheet, type TextStyle, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT_NAVBAR, PD_20, WIDTH } from '#/core/device/layout';
import { ChevronLeft, Share2, X } from '../icons';
import { useLayer } from '../layers/useLayer';
import { useGoBack } from '../page/useGoBack';
import { CacheImage } from '../pictures/CacheImage';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { HeaderButton } from './HeaderButton';
import { HeaderFrame, type HeaderStyle } from './HeaderFrame';
import { HeaderMenu } from './HeaderMenu';
import type { BarStyle } from './SystemBar';

type Props = {
  title?: string;
  /** Under "light-content" the arrow, the icons and the title are white, too. */
  barStyle?: BarStyle;
  style?: HeaderStyle;
  /** The address of a picture behind the header. */
  backgroundImage?: string;
  /** A cross in place of the back arrow. */
  withClose?: boolean;
  /** In place of going back. */
  onPressLeft?: () => void;
  /** A broom beside the title that marks all messages as read. */
  withCleanMsg?: boolean;
  onPressCleanMsg?: () => void;
  /** The label of a button at the right. A header has this one or `withShare`. */
  rightBtn?: string;
  rightBtnStyle?: TextStyle;
  /** The button at the right, and "分享" in the menu. */
  onPressRight?: () => void;
  /** An icon at the right that opens the menu. */
  withShare?: boolean;
};

/** The plain header of secondary screens. Detail and content screens have `HeaderV2`. */
export function CustomHeader({
  title,
  barStyle = 'dark-content',
  style,
  backgroundImage,
  withClose = false,
  onPressLeft,
  withCleanMsg = false,
  onPressCleanMsg,
  rightBtn,
  rightBtnStyle,
  onPressRight,
  withShare = false,
}: Props) {
  const goBack = useGoBack();
  const menu = useLayer();
  const color = barStyle === 'light-content' ? colors.white : colors.title;

  return (
    <HeaderFrame barStyle={barStyle} backgroundImage={backgroundImage} style={style}>
      <View style={styles.middle}>
        <Text numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
        {withCleanMsg && (
          <HeaderButton label="清除未读" onPress={onPressCleanMsg} style={styles.clean}>
            <CacheImage
              source={{ uri: contentUrl('orv-app/msg-setting/clean_msg.png') }}
              style={styles.cleanIcon}
            />
          </HeaderButton>
        )}
      </View>
      <HeaderButton
        label={withClose ? '关闭' : '返回'}
        onPress={onPressLeft ?? goBack}
        style={styles.left}
      >
        {withClose ? (
          <X size={25} strokeWidth={1.75} color={color} style={styles.cross} />
        ) : (
          <ChevronLeft size={32} strokeWidth={1.75} color={color} style={styles.arrow} />
        )}
      </HeaderButton>
      {rightBtn && (
        <HeaderButton label={rightBtn} onPress={onPressRight}>
          <Text style={[styles.rightText, rightBtnStyle]}>{rightBtn}</Text>
        </HeaderButton>
      )}
      {withShare && (
        <HeaderButton label="分享" onPress={() => menu.open()}>
          <Share2 size={32} strokeWidth={1.5} color={color} style={styles.share} />
        </HeaderButton>
      )}
      <HeaderMenu layer={menu} onShare={onPressRight} />
    </HeaderFrame>
  );
}

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  title: { maxWidth: WIDTH - 120, fontSize: 18, lineHeight: 25, fontWeight: '600' },
  clean: { paddingHorizontal: 6 },
  cleanIcon: { width: 14, height: 16 },
  left: {
    height: HEIGHT_NAVBAR,
    marginLeft: -PD_20,
    marginRight: 'auto',
    paddingHorizontal: PD_20,
  },
  // Icons have room around them: what is seen of them stands at the edges of the header's content.
  arrow: { marginLeft: -10 },
  cross: { marginLeft: -5 },
  share: { marginRight: -3 },
  rightText: { fontSize: 14, lineHeight: 20, color: '#2C2C2C' },
});

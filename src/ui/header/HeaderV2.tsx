import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PD_20 } from '#/core/device/layout';
import { X } from '../icons';
import { useGoBack } from '../page/useGoBack';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { actionsWidth, HeaderActions, type HeaderActionsProps } from './HeaderActions';
import { HeaderButton } from './HeaderButton';
import { HeaderFrame, type HeaderStyle } from './HeaderFrame';
import { HeaderIcon } from './HeaderIcon';
import { headerAt } from './headerAt';
import type { BarStyle } from './SystemBar';

type Props = HeaderActionsProps & {
  title?: string;
  /** The title begins at the left; otherwise it stands in the middle. */
  left?: boolean;
  style?: HeaderStyle;
  /** Without `scrollY` it lasts. */
  barStyle?: BarStyle;
  /** Dark icons and a dark system bar, wherever the page is scrolled to. */
  black?: boolean;
  /** The address of a picture behind the header, which then keeps its ground. */
  backgroundImage?: string;
  /** The page's scroll offset: over its top the header is clear with light icons. */
  scrollY?: SharedValue<number> | 0;
  /** The ground that the header gets while the page scrolls. */
  scrollBackgroundColor?: string;
  /** A cross in place of the back arrow. */
  withClose?: boolean;
  /** In place of going back. */
  onPressLeft?: () => void;
};

const LEFT_WIDTH = 25;

/** The header of detail and content screens. */
export function HeaderV2({
  title,
  left = false,
  style,
  barStyle = 'dark-content',
  black = false,
  backgroundImage,
  scrollY,
  scrollBackgroundColor = colors.white,
  withClose = false,
  onPressLeft,
  ...actions
}: Props) {
  const goBack = useGoBack();
  const isTab = useNavigation().getParent() !== undefined;
  const offset = scrollY || null;

  const [isCovered, setCovered] = useState(false);
  useAnimatedReaction(
    () => offset !== null && headerAt(offset.get(), scrollBackgroundColor).isCovered,
    (isNow, before) => {
      if (isNow !== before) scheduleOnRN(setCovered, isNow);
    },
  );
  const isDark = black || (offset ? isCovered : barStyle === 'dark-content');

  const isGroundFixed = offset === null || backgroundImage !== undefined;
  const ground = useAnimatedStyle(() =>
    isGroundFixed
      ? {}
      : {
          backgroundColor: headerAt(offset.get(), scrollBackgroundColor).backgroundColor,
        },
  );

  return (
    <HeaderFrame
      barStyle={isDark ? 'dark-content' : 'light-content'}
      backgroundImage={backgroundImage}
      style={[style, ground]}
    >
      {(!isTab || onPressLeft) && (
        <HeaderButton
          label={withClose ? '关闭' : '返回'}
          onPress={onPressLeft ?? goBack}
          style={styles.left}
        >
          {withClose ? (
            <X
              size={LEFT_WIDTH}
              strokeWidth={1.75}
              color={barStyle === 'light-content' ? colors.white : colors.title}
              style={styles.cross}
            />
          ) : (
            <HeaderIcon name="back" isDark={isDark} size={LEFT_WIDTH} />
          )}
        </HeaderButton>
      )}
      {!left && (
        <View
          style={[styles.balance, { width: Math.max(0, actionsWidth(actions) - LEFT_WIDTH) }]}
        />
      )}
      <Text
        numberOfLines={1}
        style={[
          styles.title,
          left && styles.titleLeft,
          { color: isDark ? '#020E19' : colors.white },
        ]}
      >
        {title}
      </Text>
      {actions.hiddenRight ? (
        <View style={styles.noActions} />
      ) : (
        <HeaderActions {...actions} isDark={isDark} />
      )}
    </HeaderFrame>
  );
}

const styles = StyleSheet.create({
  left: { marginLeft: -PD_20, paddingLeft: PD_20, paddingRight: 8, marginRight: -8 },
  /** The icon has room around it; the cross itself stands where the header's content begins. */
  cross: { marginLeft: -5 },
  /**
   * Keeps the title in the middle, and gives way to a long one. Nothing may be left for the title itself to give:
   * a hundredth of a point less than its words need cuts them off.
   */
  balance: { flexShrink: 100_000 },
  title: {
    flexGrow: 1,
    flexShrink: 1,
    marginHorizontal: 8,
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    textAlign: 'center',
  },
  titleLeft: { textAlign: 'left' },
  noActions: { width: LEFT_WIDTH },
});

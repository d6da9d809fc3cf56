import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR, PD_20, WIDTH } from '#/core/device/layout';
import { AutoImage } from '../pictures/AutoImage';
import { colors } from '../theme';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';
import type { BarStyle } from './SystemBar';

export type HeaderStyle = ComponentProps<typeof Animated.View>['style'];

type Props = {
  /** Of the system's bar, which lies over the header and has no ground of its own. */
  barStyle: BarStyle;
  /** An address. The picture is as wide as the screen and lies behind everything. */
  backgroundImage?: string;
  style?: HeaderStyle;
  children: ReactNode;
};

/** What all headers are made of: room for the system's bar, and a row below it. */
export function HeaderFrame({ barStyle, backgroundImage, style, children }: Props) {
  return (
    <Animated.View style={[styles.frame, style]}>
      {backgroundImage && (
        <View style={styles.picture}>
          <AutoImage key={backgroundImage} source={{ uri: backgroundImage }} width={WIDTH} />
        </View>
      )}
      <FocusAwareStatusBar barStyle={barStyle} />
      <View style={styles.bar}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    zIndex: 10,
    width: '100%',
    paddingTop: HEIGHT_STATUSBAR,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: { position: 'absolute', top: 0, left: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT_NAVBAR,
    paddingHorizontal: PD_20,
  },
});

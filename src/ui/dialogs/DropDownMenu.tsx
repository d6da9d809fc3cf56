import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { useBackPress } from '../layers/useBackPress';
import { colors } from '../theme';
import type { DropDownControl } from './useDropDown';

const START = -30;
/** A browser's click comes after the touch has ended. */
const CLICK_FOLLOWS = 50;

type Props = {
  menu: Pick<DropDownControl, 'isShown' | 'close'>;
  /** How far the open panel stands below the top of what it lies in. */
  translateY?: number;
  /** Where its first slide begins. */
  startY?: number;
  transitionDuration?: number;
  styles?: StyleProp<ViewStyle>;
  /** Moves the mask's top below a header that stays usable. */
  maskStyle?: StyleProp<ViewStyle>;
  /** The closed panel keeps what was typed and chosen in it. */
  keepMounted?: boolean;
  children?: ReactNode;
};

/**
 * A panel that drops below a filter bar. It draws inside its screen, so that the bar stays usable. Only the
 * first opening slides: from then on the panel is there at once.
 */
export function DropDownMenu({
  menu: { isShown, close },
  translateY = 100,
  startY = START,
  transitionDuration = 250,
  styles: panelStyle,
  maskStyle,
  keepMounted = false,
  children,
}: Props) {
  const offset = useSharedValue(startY || START);
  const shade = useSharedValue(0);
  useEffect(() => {
    if (!isShown) return;
    const easing = Easing.out(Easing.ease);
    offset.set(withTiming(translateY, { duration: transitionDuration, easing }));
    shade.set(withSpring(1));
  }, [isShown, translateY, transitionDuration, offset, shade]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const fade = useAnimatedStyle(() => ({ opacity: shade.get() }));

  // The touch that closes the panel must end on the mask: browsers make a click of it for what lies there then.
  const [isTouched, setTouched] = useState(false);
  const release = () => clock.after(CLICK_FOLLOWS, () => setTouched(false));

  const goBack = () => {
    close();
    return true;
  };
  useBackPress(isShown ? goBack : null);

  return (
    <>
      {(isShown || isTouched) && (
        <Animated.View
          onStartShouldSetResponder={() => true}
          onResponderGrant={() => {
            setTouched(true);
            close();
          }}
          onResponderRelease={release}
          onResponderTerminate={release}
          style={[styles.mask, maskStyle, fade, !isShown && styles.unseen]}
        />
      )}
      {(isShown || keepMounted) && (
        <Animated.View
          aria-hidden={!isShown}
          style={[styles.panel, slide, !isShown && styles.kept, panelStyle]}
        >
          {children}
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, zIndex: 5, backgroundColor: 'rgba(0,0,0,0.3)' },
  unseen: { opacity: 0 },
  panel: {
    position: 'absolute',
    top: 0,
    zIndex: 6,
    width: WIDTH,
    backgroundColor: colors.white,
  },
  kept: { zIndex: -999, opacity: 0, pointerEvents: 'none' },
});

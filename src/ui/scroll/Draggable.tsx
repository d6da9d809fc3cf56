import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector, Touchable } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { WIDTH } from '#/core/device/layout';
import { dropClick } from '../floating/dropClick';
import { useEdgeDock } from './useEdgeDock';

type Props = {
  /** From the right side of the screen to the button's left edge. */
  X?: number;
  /** From the top of the screen. */
  Y?: number;
  style?: StyleProp<ViewStyle>;
  positionStyle?: StyleProp<ViewStyle>;
  /** What the button is for, when it shows only an icon. */
  label?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  children?: ReactNode;
};

/** A small floating button that can be dragged out of the way. */
export function Draggable({
  X = 70,
  Y = 500,
  style,
  positionStyle,
  label,
  onPress,
  onLongPress,
  children,
}: Props) {
  const { gesture, style: place } = useEdgeDock({ place: { x: WIDTH - X, y: Y }, from: 'top' });
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View onTouchEnd={dropClick} style={[styles.frame, positionStyle, place]}>
        <Touchable
          role="button"
          aria-label={label}
          activeOpacity={0.6}
          style={style}
          onPress={() => onPress?.()}
          onLongPress={onLongPress && (() => onLongPress())}
        >
          {children}
        </Touchable>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ frame: { position: 'absolute', width: 50, height: 50 } });

import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { IS_ANDROID } from '#/core/device/platform';

const SIDEWAYS = 5;

/** Android leaves a card pressed while its pager is already being swiped: the swipe is taken from the card. */
export function CaptureSwipesAndroid({ children }: { children: ReactNode }) {
  const startX = useRef(0);
  if (!IS_ANDROID) return children;
  return (
    <View
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        startX.current = nativeEvent.pageX;
        return false;
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent }) =>
        Math.abs(nativeEvent.pageX - startX.current) > SIDEWAYS
      }
    >
      {children}
    </View>
  );
}

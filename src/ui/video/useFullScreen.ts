import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { IS_ANDROID } from '#/core/device/platform';
import { FullScreenModule } from '#/core/native/modules';
import { turnScreen } from './turnScreen';

/** Full screen for the video of a screen. It ends with the screen's focus: the next one must be upright. */
export function useFullScreen(isVertical: boolean) {
  const navigation = useNavigation();
  const [isFullScreen, setFullScreen] = useState(false);

  const changeFullScreen = (isFull: boolean) => {
    navigation.setOptions({ gestureEnabled: !isFull, headerShown: false });
    if (IS_ANDROID) FullScreenModule.enable(isFull);
    turnScreen(isFull && !isVertical ? 'landscape' : 'portrait');
    setFullScreen(isFull);
  };

  const leave = useEffectEvent(() => {
    if (isFullScreen) changeFullScreen(false);
  });
  useFocusEffect(useCallback(() => () => leave(), []));
  useEffect(() => () => turnScreen('portrait'), []);

  return { isFullScreen, changeFullScreen };
}

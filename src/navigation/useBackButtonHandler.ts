import { useEffect, useEffectEvent, useRef } from 'react';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { onBackKey } from './backKey';
import { backStep } from './backStep';

type Container = {
  getCurrentRoute(): { name: string } | undefined;
  canGoBack(): boolean;
  goBack(): void;
};

/**
 * The back key of the screens. For the root view alone: it registers once, before any layer can open,
 * so that every layer is asked first.
 * @param canExit says on which routes the app may be left
 */
export function useBackButtonHandler(
  navigationRef: { readonly current: Container | null },
  canExit: (route: string) => boolean,
): void {
  const lastWarning = useRef(Number.NEGATIVE_INFINITY);

  const onPress = useEffectEvent(() => {
    const navigation = navigationRef.current;
    if (!navigation) return false;
    const press = {
      route: navigation.getCurrentRoute()?.name ?? '',
      canGoBack: navigation.canGoBack(),
      now: clock.now(),
      lastWarning: lastWarning.current,
    };
    const step = backStep(press, canExit);
    if (step === 'goBack') navigation.goBack();
    if (step === 'warn') {
      lastWarning.current = press.now;
      toast.text('再按一次退出应用');
    }
    return step !== 'leave';
  });

  useEffect(() => onBackKey(() => onPress()), []);
}

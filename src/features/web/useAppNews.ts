/*
 * Listens to the app's events and to its moves between foreground and background, and passes them
 * to a page as messages while the component is mounted.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { events } from '#/core/state/events';

/** Tells a page what happens in the app around it. */
export function useAppNews(tell: (msgType: string, payload?: unknown) => void): void {
  // Calls the newest tell, so both effects can subscribe once and need not start again at each
  // render.
  const pass = useEffectEvent(tell);

  useEffect(
    () =>
      events.on('eventEmitter', ({ type, payload }) => {
        if (type === 'showTips') pass('showTips');
        if (type === 'login') pass('loginMsg', payload);
      }),
    [],
  );

  useEffect(() => {
    let before: string = AppState.currentState ?? 'active';
    const subscription = AppState.addEventListener('change', (state) => {
      // Going from active to inactive to background gives appBackground twice, and the return to
      // active gives appActive.
      const isBack = state === 'active' && ['inactive', 'background'].includes(before);
      before = state;
      pass(isBack ? 'appActive' : 'appBackground');
    });
    return () => subscription.remove();
  }, []);
}

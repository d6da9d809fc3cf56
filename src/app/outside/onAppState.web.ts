import { AppState } from 'react-native';
import { IS_IOS } from '#/core/device/platform';

/** Browsers know only "active" and "background"; an iPhone passes through "inactive" between them. */
export function onAppState(listener: (state: string) => void): void {
  AppState.addEventListener('change', (state) => {
    if (IS_IOS && state === 'background') listener('inactive');
    listener(state);
  });
}

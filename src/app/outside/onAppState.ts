import { AppState } from 'react-native';

/** The app goes to the background or comes back, for as long as it runs. */
export function onAppState(listener: (state: string) => void): void {
  AppState.addEventListener('change', listener);
}

import { BackHandler } from 'react-native';

/** The hardware back key. The newest handler is asked first; `true` keeps the press from the others. */
export function onBackKey(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

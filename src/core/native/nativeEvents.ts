import { DeviceEventEmitter } from 'react-native';

/** Events that the phone's modules raise. The answer ends the subscription. */
export function onNativeEvent(name: string, listener: (payload: unknown) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

import { DeviceEventEmitter, NativeEventEmitter } from 'react-native';
import { RNIOSExportJsToReact } from './modules';

/** iPhones send these only after their module was told of a listener, which its emitter does. */
const FROM_BRIDGE = new Set(['shortcut', 'chat', 'pathar', 'ulink', 'xhsshare', 'deeplink']);
const bridge = new NativeEventEmitter(RNIOSExportJsToReact);

/** Events that the phone's modules raise. The answer ends the subscription. */
export function onNativeEvent(name: string, listener: (payload: unknown) => void): () => void {
  const subscription = FROM_BRIDGE.has(name)
    ? bridge.addListener(name, listener)
    : DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

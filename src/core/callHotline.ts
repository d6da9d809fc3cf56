/*
 * Dials through the system if `canDial` allows it, else shows the number in an alert.
 */
import { Linking } from 'react-native';
import { canDial } from './canDial';
import { config } from './config';
import { errorText } from './errorText';
import { systemAlert } from './systemAlert';
import { toast } from './toast';

/** Calls customer service, or says the number where the device can't. */
export async function callHotline(): Promise<void> {
  const address = `tel:${config.hotlineDial}`;
  try {
    // Awaited inside the `try`, so that a refused call ends in the toast and not with the caller.
    if (await canDial(address)) await Linking.openURL(address);
    else {
      const message = `您的设备不支持该功能，请手动拨打${config.hotline}`;
      await systemAlert({ title: '提示', message });
    }
  } catch (error) {
    toast.error(`出错了：${errorText(error)}`);
  }
}

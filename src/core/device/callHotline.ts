/*
 * Opens the dialler or shows the number, and turns any failure into a toast.
 */
import { Linking } from 'react-native';
import { config } from '#/core/settings/config';
import { errorText } from '#/core/text/errorText';
import { systemAlert } from '#/core/toast/systemAlert';
import { toast } from '#/core/toast/toast';
import { canDial } from './canDial';

/** Calls customer service, or says the number where the device can't. */
export async function callHotline(): Promise<void> {
  const address = `tel:${config.hotlineDial}`;
  try {
    // In browsers `canDial` is always false, so there the alert is what students get.
    if (await canDial(address)) await Linking.openURL(address);
    else {
      const message = `您的设备不支持该功能，请手动拨打${config.hotline}`;
      await systemAlert({ title: '提示', message });
    }
  } catch (error) {
    toast.error(`出错了：${errorText(error)}`);
  }
}

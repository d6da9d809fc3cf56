import { Linking } from 'react-native';
import { toast } from '#/core/toast/toast';

/** Opens the dialler, a browser or another app. */
export async function openLink(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
  } catch {
    toast.error('打开链接失败，请重试');
  }
}

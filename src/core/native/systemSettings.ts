import { Linking } from 'react-native';
import { IS_IOS } from '#/core/device/platform';
import { toast } from '#/core/toast/toast';
import { RNPatharPushBridge, UtilModule } from './modules';

/** Opens the app's page in the system settings. */
export async function openAppSystemSettings(): Promise<void> {
  try {
    await (IS_IOS ? Linking.openSettings() : UtilModule.appSettings());
  } catch {
    toast.error('打开系统设置失败，请稍后重试');
  }
}

/** Opens the page where the student allows notifications. */
export async function openPushSetting(): Promise<void> {
  try {
    await (IS_IOS ? RNPatharPushBridge : UtilModule).patharPushJump();
  } catch (error) {
    toast.error(`打开推送设置失败${error}`);
  }
}

import { Linking } from 'react-native';
import { IS_IOS } from '#/core/device/platform';
import { toast } from '#/core/toast/toast';
import { RNPatharPushBridge, UtilModule } from './modules';

/** Opens the app's page in the system settings. Answers false where there is none, as in browsers. */
export async function openAppSystemSettings(): Promise<boolean> {
  try {
    await (IS_IOS ? Linking.openSettings() : UtilModule.appSettings());
    return true;
  } catch {
    return false;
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

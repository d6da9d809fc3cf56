import { IS_IOS } from '#/core/device/platform';
import { RNPatharPushBridge, UtilModule } from './modules';

/** Whether the system lets the app show notifications. */
export const getPushIsOpen = async (): Promise<boolean> =>
  Boolean(await (IS_IOS ? RNPatharPushBridge : UtilModule).isPatharPushOpen());

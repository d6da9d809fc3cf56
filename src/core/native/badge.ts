import { IS_IOS } from '#/core/device/platform';
import { UtilModule } from './modules';

/** The number on the app's icon. Not every phone can show one, so a failure means nothing. */
export async function setBadgeNumber(count: number): Promise<void> {
  try {
    await (IS_IOS ? UtilModule.setAppBadge(count) : UtilModule.setBadgeNumber(count));
  } catch {}
}

/** Whether the student allows the number, -1 where the phone can't tell. */
export async function checkBadgeEnabled(): Promise<number> {
  try {
    return IS_IOS ? await UtilModule.checkBadgeEnabled() : -1;
  } catch {
    return -1;
  }
}

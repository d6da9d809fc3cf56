import { IS_ANDROID } from '#/core/device/platform';
import { UtilModule } from './modules';

/**
 * Phones that pass for Android. Some share targets don't exist on NEXT.
 * @offered
 */
export const isHarmonyOS = IS_ANDROID && UtilModule.isHarmonyOS();
export const isHarmonyOsNext = IS_ANDROID && UtilModule.isHarmonyOsNext();

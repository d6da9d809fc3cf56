import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { IS_ANDROID } from './platform';

/** The phone's own id. Android: only after the privacy consent. */
export async function uniqueDeviceId(): Promise<string> {
  return (IS_ANDROID ? getAndroidId() : await getIosIdForVendorAsync()) ?? 'unknown';
}

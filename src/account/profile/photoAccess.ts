import { requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';
import { IS_IOS } from '#/core/device/platform';

/** From Android 13 on the system's own picker hands over what the student picks, and nothing else. */
const FIRST_VERSION_WITH_PICKER = 33;

/** Answers whether the app may read photos. The system asks the student only when it has to. */
export async function askForPhotos(): Promise<boolean> {
  if (IS_IOS) return (await requestMediaLibraryPermissionsAsync()).granted;
  if (Number(Platform.Version) >= FIRST_VERSION_WITH_PICKER) return true;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  const answer = await PermissionsAndroid.request(PERMISSIONS.READ_EXTERNAL_STORAGE);
  return answer === RESULTS.GRANTED;
}

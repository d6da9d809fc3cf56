import { requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';
import { IS_IOS } from '#/core/device/platform';

/** Since Android 13 an app asks for pictures alone, not for all files. */
const FIRST_VERSION_WITH_PICTURES = 33;

/** Answers whether the app may read photos. The system asks the student only when it has to. */
export async function askForPhotos(): Promise<boolean> {
  if (IS_IOS) return (await requestMediaLibraryPermissionsAsync()).granted;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  const answer = await PermissionsAndroid.request(
    Number(Platform.Version) >= FIRST_VERSION_WITH_PICTURES
      ? PERMISSIONS.READ_MEDIA_IMAGES
      : PERMISSIONS.READ_EXTERNAL_STORAGE,
  );
  if (answer === RESULTS.GRANTED) return true;
  // Students can also allow single photos, which counts as a refusal of all.
  return PermissionsAndroid.check(PERMISSIONS.READ_MEDIA_VISUAL_USER_SELECTED);
}

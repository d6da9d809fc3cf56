import { File, Paths } from 'expo-file-system';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { escapeAddress } from '#/core/addresses/escapeAddress';
import { clock } from '#/core/time/clock';

/** False when the student doesn't let the app add pictures. Throws when it fails otherwise. */
export async function addToAlbum(picture: string): Promise<boolean> {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) return false;
  if (!/^https?:/i.test(picture)) {
    await saveToLibraryAsync(picture);
    return true;
  }
  // The album takes local files only, and tells pictures by their extension.
  const copy = new File(Paths.cache, `${clock.now()}.png`);
  try {
    // Android takes no address with a blank or a bracket.
    await File.downloadFileAsync(escapeAddress(picture), copy, { idempotent: true });
    await saveToLibraryAsync(copy.uri);
    return true;
  } finally {
    if (copy.exists) copy.delete();
  }
}

import { Image } from 'expo-image';

/** By the library that draws them: Android's own can't read SVG. */
export async function measurePicture(uri: string): Promise<{ width: number; height: number }> {
  const picture = await Image.loadAsync(uri);
  const { width, height } = picture;
  picture.release();
  return { width, height };
}

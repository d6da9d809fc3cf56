import { Image } from 'react-native';

/** The picture library would fetch the file, which other hosts needn't allow. */
export const measurePicture = (uri: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

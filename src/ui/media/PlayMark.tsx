import { Image } from 'expo-image';
import { contentUrl } from '#/core/addresses/contentUrl';

export const PlayMark = ({ size }: { size: number }) => (
  <Image
    source={contentUrl('orv-app/univ/univ-video-play.png')}
    style={{ width: size, height: size }}
  />
);

import { contentUrl } from '#/core/addresses/contentUrl';
import { Picture } from '../pictures/Picture';

export const PlayMark = ({ size }: { size: number }) => (
  <Picture
    source={contentUrl('orv-app/univ/univ-video-play.png')}
    style={{ width: size, height: size }}
  />
);

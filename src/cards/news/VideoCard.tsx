import type { FeedArticle } from '#/api/records/home';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { usePictureSize } from '#/ui/pictures/usePictureSize';
import { CARD_INSIDE } from './cardFrame';
import { VideoCover } from './VideoCover';

const LANDSCAPE = 1;
const PORTRAIT = 2;

/** A picture says how its video lies when the server doesn't. Until it is measured the video counts as upright. */
function useVideoFormat(format: number, picture: string) {
  const size = usePictureSize(format ? null : picture);
  return format || (size && size.width >= size.height ? LANDSCAPE : PORTRAIT);
}

export function VideoCard({
  info: { hot_cover, video_format, video_length },
}: {
  info: FeedArticle;
}) {
  const uri = optimizedImage(hot_cover, { width: CARD_INSIDE });
  const isLandscape = useVideoFormat(Number(video_format ?? 0), uri) === LANDSCAPE;
  return <VideoCover uri={uri} isLandscape={isLandscape} length={video_length} />;
}

import { useState } from 'react';
import type { Id } from '#/api/catalogue/Id';
import type { PostRecord } from '../detail/PostRecord';
import { CommonTopCardHeader } from './CommonTopCardHeader';
import type { TopMediaSet } from './HandleVideoData';
import { playClick } from './playClick';

type Props = {
  media: TopMediaSet;
  /** The university whose album follows the last picture. */
  albumOf?: Id;
  postAnalyticsData: PostRecord;
};

/** The top of a detail page: muted at first, and with its playbacks recorded. */
export function TopMedia({ media, albumOf, postAnalyticsData }: Props) {
  const [muted, setMuted] = useState(true);
  return (
    <CommonTopCardHeader
      top_video={media}
      id={albumOf}
      hasLibrary={albumOf !== undefined}
      muted={muted}
      changeMuted={() => setMuted(!muted)}
      addLog={(record) => postAnalyticsData(playClick(record))}
    />
  );
}

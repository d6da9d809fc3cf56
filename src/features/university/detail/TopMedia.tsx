/*
 * Puts a university's videos and pictures into the shared media header. It keeps the state of the
 * sound and turns the header's play records into analytics with playClick before they are posted.
 */
import { useState } from 'react';
import type { Id } from '#/api/catalogue/Id';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { CommonTopCardHeader } from '#/ui/media/CommonTopCardHeader';
import type { TopMediaSet } from '#/ui/media/HandleVideoData';
import { playClick } from '#/ui/media/playClick';

type Props = { id: Id; attaches: TopMediaSet; postAnalyticsData: PostRecord };

export function TopMedia({ id, attaches, postAnalyticsData }: Props) {
  // The sound starts off. The header just reports the tap; the switch itself happens here.
  const [muted, setMuted] = useState(true);
  return (
    <CommonTopCardHeader
      top_video={attaches}
      id={id}
      hasLibrary
      muted={muted}
      changeMuted={() => setMuted(!muted)}
      addLog={(record) => postAnalyticsData(playClick(record))}
    />
  );
}

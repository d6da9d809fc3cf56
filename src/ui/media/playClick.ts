import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';

/** How far one playback got, in seconds, with the ids of what played. */
export type PlayRecord = {
  id?: Id | null;
  article_id?: Id | null;
  currentTime: number;
  seekableDuration: number;
};

/** The record of a playback; without one, that of a tap that opens the album. */
export function playClick(record?: PlayRecord) {
  if (!record) return { button_id: ClickTypes.PhotoAlbum };
  const { id, article_id, currentTime, seekableDuration } = record;
  return {
    button_id: ClickTypes.VideoPlay,
    related_id: id ?? article_id ?? '',
    playback_time: Math.floor(currentTime),
    playback_progress:
      seekableDuration > 0 ? Math.floor((currentTime * 100) / seekableDuration) : 0,
  };
}

import type { Id } from '#/api/catalogue/Id';
import { withNumbers } from '#/core/values/withNumbers';

export type MediaType = { type: Id; type_text: string };

type MediaItem = {
  id?: Id | null;
  article_id?: Id | null;
  /** One of its set's types. */
  type: Id;
  /** 2 is a video, all else a picture. */
  source?: number | null;
  video_url?: string | null;
  video_cover?: string | null;
  file_cover?: string | null;
  file_url?: string | null;
};

/** The pictures and videos at the top of a university's or a programme's page. */
export type TopMediaSet = {
  types?: readonly MediaType[] | null;
  list?: readonly MediaItem[] | null;
};

export type MediaPage = MediaItem & { paused: boolean };

/** Nothing plays until the student taps. */
export const HandleVideoData = ({ list, types }: TopMediaSet) => ({
  videoList: (list ?? []).map(
    (item): MediaPage => ({ ...withNumbers(item, 'source'), paused: true }),
  ),
  videoTypes: (types ?? []).map((type) => ({ ...type })),
});

import type { Id } from '#/api/catalogue/Id';
import type { ArticleRecord, CaseRecord } from '../records';

export type Lecture = {
  id: Id;
  /** What a tap opens. */
  url: string;
  title: string;
  cover: string;
  video: string;
  /** A word for its corner. */
  type?: string;
  reading: string | number;
  video_length: string;
};

export type LinkedArticle = ArticleRecord & { url: string };

type FirstOfAll<Item> = { list?: Item[] | null; count?: number | null };

/** The lectures and articles of a university or a programme. */
export type Information = {
  video?: FirstOfAll<Lecture> | null;
  article?: FirstOfAll<LinkedArticle> | null;
};

/** `is_same` is 1 for the page's own cases, 0 for similar ones from its region. */
export type DetailCase = CaseRecord & { is_same?: number | null };

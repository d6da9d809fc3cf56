import type { Id } from '#/api/catalogue/Id';

/** The server writes numbers as texts too. */
type Count = number | string;

type HandbookOption = { code: Id; label: string };

export type HandbookOptions = {
  order?: HandbookOption[] | null;
  types?: { ebook?: HandbookOption[] | null } | null;
};

export type HandbookItem = {
  id: Id;
  name_hb?: string | null;
  cover_hb?: string | null;
  pages?: Count | null;
  /** How many have looked at it. */
  reading?: Count | null;
  /** On the shelf: the page read last, and the furthest, from 1. */
  reading_page?: Count | null;
  max_reading_page?: Count | null;
};

/** Level 1 is a chapter. */
export type CatalogueEntry = { name: string; level: Count; page: Count };

export type HandbookDetail = HandbookItem & {
  /** 1: an e-book. All others are paper handbooks. */
  listtype?: Count | null;
  intro?: string | null;
  catalogue?: CatalogueEntry[] | null;
};

export type BookPage = { handbook_img?: string | null };

export type HandbookReaderContent = { data?: BookPage[] | null; info?: HandbookDetail | null };

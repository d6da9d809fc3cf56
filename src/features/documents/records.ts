import type { Id } from '#/api/catalogue/Id';

/** The server writes numbers as texts too. */
type Count = number | string;
type Flag = Count | boolean | null;

declare module '#/core/state/events' {
  interface AppEvents {
    exchangeDoc: { id: Id };
  }
}

export type DocTypeOption = { id: number; name: string };

export type DocSummary = {
  id: Id;
  title?: string | null;
  cover?: string | null;
  /** In words. */
  doc_type?: string | null;
  points?: Count | null;
};

export type DocInfo = DocSummary & {
  read_num?: Count | null;
  pay_num?: Count | null;
  up_at?: string | null;
  /** How many it has. */
  page?: Count | null;
  /** The pages that everybody may see. */
  images?: string[] | null;
  url?: string | null;
  /** The service's own work, which needs no disclaimer. */
  origin?: Flag;
  extra?: { is_buy?: Flag } | null;
};

export type DocExchangeEntry = Pick<DocInfo, 'id' | 'title' | 'cover' | 'page' | 'url'> & {
  pay_at?: string | null;
  is_deleted?: Flag;
  /** 10 while it is on offer. */
  doc_status?: Count | null;
};

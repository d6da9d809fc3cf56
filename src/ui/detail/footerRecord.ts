import { EventTypes, type PageFields, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';

/** What a page's records say of it. Without an id nothing of it is recorded. */
export type FooterPage = PageFields & { pageId?: number };

type Fields = { module_name?: string; related_id?: Id };

export type FooterRecord = (button_id: number, fields?: Fields) => void;

/** Records what is pressed at the foot of a page. */
export const footerRecord =
  (page: FooterPage = {}): FooterRecord =>
  (button_id, { related_id, ...fields } = {}) => {
    if (!page.pageId) return;
    const pageFields = { ...page, ...fields };
    void postClick(EventTypes.ButtonEvent, page.pageId, pageFields, button_id, { related_id });
  };

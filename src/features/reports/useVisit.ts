import { useEffect } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { footerRecord } from '#/ui/detail/footerRecord';

/** Records that a page was opened and left, and answers what records its taps. */
export function useVisit(page: number, f_related_id?: Id) {
  useEffect(() => {
    void postClick(EventTypes.PageEvent, page, { f_related_id });
    return () => void postClick(EventTypes.ButtonEvent, page, { f_related_id }, ClickTypes.BackBtn);
  }, [page, f_related_id]);
  return footerRecord({ pageId: page, f_related_id });
}

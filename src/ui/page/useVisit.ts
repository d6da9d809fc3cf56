import { useEffect } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { footerRecord } from '../detail/footerRecord';

/**
 * Records that a page was opened and left, and answers what records its taps.
 * @param again when it changes, the visit ends and another begins
 */
export function useVisit(page: number, f_related_id?: Id, again?: unknown, f_university?: Id) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the change of `again` is all that counts
  useEffect(() => {
    const subject = { f_related_id, f_university };
    void postClick(EventTypes.PageEvent, page, subject);
    return () => void postClick(EventTypes.ButtonEvent, page, subject, ClickTypes.BackBtn);
  }, [page, f_related_id, f_university, again]);
  return footerRecord({ pageId: page, f_related_id, f_university });
}

import { useEffect } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';

/** Records that a page was opened and left. Unlike `useVisit` it names the word, and the subject only once. */
export function useSearchVisit(page: number, module_name?: string, f_related_id?: string) {
  useEffect(() => {
    void postClick(EventTypes.PageEvent, page, { f_related_id, module_name });
    return () => void postClick(EventTypes.ButtonEvent, page, { module_name }, ClickTypes.BackBtn);
  }, [page, module_name, f_related_id]);
}

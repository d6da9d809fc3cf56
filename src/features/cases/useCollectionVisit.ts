import { useCallback, useEffect } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';

/** Records that a collection is opened and left. Answers what a tap on one of its cases does. */
export function useCollectionVisit(page: number, f_related_id: Id) {
  useEffect(() => {
    void postClick(EventTypes.PageEvent, page, { f_related_id });
    return () => void postClick(EventTypes.ButtonEvent, page, { f_related_id }, ClickTypes.BackBtn);
  }, [page, f_related_id]);

  return useCallback(
    (related_id: Id) => {
      void postClick(EventTypes.ButtonEvent, page, { f_related_id }, ClickTypes.CaseDetail, {
        related_id,
      });
      newRouteTo(addressTo('case', { id: related_id }));
    },
    [page, f_related_id],
  );
}

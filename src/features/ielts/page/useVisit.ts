import { useEffect } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import { stores } from '#/core/stores';

type Options = {
  id?: string;
  /** The screen plays recordings, which end with it. */
  hasSound?: boolean;
};

/** Records that a screen was opened and left. */
export function useVisit(page: number, { id, hasSound }: Options = {}) {
  useEffect(() => {
    postClick(EventTypes.PageEvent, page, { f_related_id: id });
    return () => {
      if (hasSound) void stores.audioStore.onStopPlayer();
      postClick(EventTypes.ButtonEvent, page, { f_related_id: id }, ClickTypes.BackBtn);
    };
  }, [page, id, hasSound]);
}

import { useEffect } from 'react';
import { ClickTypes, EventTypes } from '#/api/analytics';
import type { PostRecord } from '#/ui/detail/PostRecord';

/** Records that a screen was opened and that it was left. Another `visit` counts as both. */
export function useVisitRecords(post: PostRecord, visit?: object) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the visit's change is all that counts of it
  useEffect(() => {
    post({ type: EventTypes.PageEvent });
    return () => post({ button_id: ClickTypes.BackBtn });
  }, [post, visit]);
}

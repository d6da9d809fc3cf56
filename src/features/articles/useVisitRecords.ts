import { useEffect, useEffectEvent } from 'react';
import { ClickTypes, EventTypes } from '#/api/analytics';
import { clock } from '#/core/clock';
import type { PostRecord } from '#/ui/detail/PostRecord';

/** Records that a list was opened, and at its end the way back or how long the student stayed. */
export function useVisitRecords(post: PostRecord, ending: 'back' | 'stay') {
  const visit = useEffectEvent(() => {
    const openedAt = clock.now();
    post({ type: EventTypes.PageEvent });
    return () => {
      const browsing_time = Math.floor((clock.now() - openedAt) / 1000);
      if (ending === 'back') post({ button_id: ClickTypes.BackBtn });
      else post({ type: EventTypes.ScrollEvent, browsing_time });
    };
  });
  useEffect(() => visit(), []);
}

import { useEffect, useEffectEvent } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { clock } from '#/core/time/clock';
import { footerRecord } from '../detail/footerRecord';
import type { PostRecord } from '../detail/PostRecord';

type Options = {
  f_related_id?: Id;
  f_university?: Id;
  /** When it changes, the visit ends and another begins. */
  again?: unknown;
  /** The last record: the way back, how long the student stayed, or none. */
  ending?: 'back' | 'stay' | 'none';
};

/**
 * Records that a screen was opened and left. Given a page it also answers what records its taps; a screen whose
 * records carry a context gives its `postAnalyticsData` instead.
 */
export function useVisit(
  screen: number | PostRecord,
  { f_related_id, f_university, again, ending = 'back' }: Options = {},
) {
  const subject = { f_related_id, f_university };
  const visit = useEffectEvent(() => {
    const post: PostRecord =
      typeof screen === 'function'
        ? screen
        : ({ type = EventTypes.ButtonEvent, button_id, browsing_time }) =>
            void postClick(type, screen, { ...subject, browsing_time }, button_id);
    const openedAt = clock.now();
    post({ type: EventTypes.PageEvent });
    return () => {
      const browsing_time = clock.secondsSince(openedAt);
      if (ending === 'back') post({ button_id: ClickTypes.BackBtn });
      if (ending === 'stay') post({ type: EventTypes.ScrollEvent, browsing_time });
    };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: they make a visit
  useEffect(() => visit(), [screen, f_related_id, f_university, again]);
  return footerRecord({ pageId: typeof screen === 'function' ? undefined : screen, ...subject });
}

import { useEffect, useRef } from 'react';
import { events } from '#/core/state/events';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';

/** Once the student is back from the followed programmes, and only if something has changed there. */
export function useReloadAfterFollows(reload: () => void) {
  const whenOnTop = useWhenOnTop();
  const isWaiting = useRef(false);
  useEffect(
    () =>
      events.on('calendarFollowsChange', () => {
        if (isWaiting.current) return;
        isWaiting.current = true;
        whenOnTop(() => {
          isWaiting.current = false;
          reload();
        });
      }),
    [whenOnTop, reload],
  );
}

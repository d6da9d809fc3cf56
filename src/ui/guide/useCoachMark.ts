import { useEffect, useState } from 'react';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';

const START_DELAY = 100;

type Options = {
  /** One of `guideFlags`. */
  flag: string;
  enabled: boolean;
  /** Enabled again, the guide begins at its first step; otherwise it goes on where it was. */
  restarts?: boolean;
};

/** Whether a guide that shows once is due, and at which step it stands. */
export function useCoachMark({ flag, enabled, restarts = false }: Options) {
  const [isVisible, setVisible] = useState(false);
  const [index, setIndex] = useState(0);

  useEffect(() => {
    if (!enabled) return;
    let isWanted = true;
    void appStorage.getItem(flag).then(async ({ value }) => {
      if (value !== null && value !== undefined) return;
      await clock.sleep(START_DELAY);
      if (isWanted) setVisible(true);
    });
    return () => {
      isWanted = false;
      if (!restarts) return;
      setVisible(false);
      setIndex(0);
    };
  }, [enabled, flag, restarts]);

  return {
    /** Started and not closed. It is drawn only while `enabled`, too. */
    isVisible,
    index,
    next: () => setIndex(index + 1),
    /** For good: it ends when the flag is written. */
    async close() {
      await appStorage.setItem(flag, 1);
      setVisible(false);
    },
  };
}

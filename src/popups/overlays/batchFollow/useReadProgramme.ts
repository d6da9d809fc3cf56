import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '#/api/catalogue/Id';
import { useUserStore } from '#/core/state/useStores';
import { startPopupAwareTimer } from '#/popups/startPopupAwareTimer';
import {
  batchFollowUserKey,
  PROGRAMME,
  READING_TIME,
  trackBatchFollowDetailView,
} from './batchFollowCandidates';

type Programme = {
  id: Id;
  /** University and programme, joined by "-". */
  name: string;
  icon?: string;
  qsRank?: number | string;
  isFollow: boolean;
};

/**
 * Notes that a student has read a programme's page, once each time it comes into view. `programme` is null while
 * the page loads. Call the answer when the student touches the page's content; the caller observes stores.
 */
export function useReadProgramme(programme: Programme | null): () => void {
  const userKey = batchFollowUserKey(useUserStore().info);
  const [hasStayed, setStayed] = useState(false);
  const [hasTouched, setTouched] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const cancel = startPopupAwareTimer(() => setStayed(true), READING_TIME);
      return () => {
        cancel();
        setStayed(false);
        setTouched(false);
      };
    }, []),
  );

  const track = useEffectEvent(() => {
    if (!programme) return;
    // Enough for this time.
    setStayed(false);
    void trackBatchFollowDetailView({
      ...programme,
      type: PROGRAMME,
      loaded: true,
      hasInteraction: true,
      stayedMs: READING_TIME,
      userKey,
    });
  });
  const isRead =
    hasStayed && hasTouched && programme !== null && !programme.isFollow && userKey !== '';
  useEffect(() => {
    if (isRead) track();
  }, [isRead]);

  return () => setTouched(true);
}

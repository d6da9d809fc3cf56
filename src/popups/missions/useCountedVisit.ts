import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { stores } from '#/core/state/stores';
import { startPopupAwareTimer } from '../startPopupAwareTimer';
import type { MissionPage } from './missionRules';

const READING_TIME = 3000;

/**
 * Counts a visit each time a detail page has been in view for three seconds. `page` is null while it loads.
 * @param text what consultants read of the page when the student asks for a call
 */
export function useCountedVisit(page: MissionPage | null, text: string): void {
  const count = useEffectEvent(() => page && void stores.pushStore.startMission3(text, page));
  // By value: callers write the record anew with every render.
  const subject = page && JSON.stringify([page, text]);
  useFocusEffect(
    useCallback(() => {
      if (subject) return startPopupAwareTimer(() => count(), READING_TIME);
    }, [subject]),
  );
}

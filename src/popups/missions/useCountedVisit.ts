import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { stores } from '#/core/stores';
import { startPopupAwareTimer } from '../startPopupAwareTimer';
import type { MissionPage } from './missionRules';

const READING_TIME = 3000;

/**
 * Counts a visit each time a detail page has been in view for three seconds. `page` is the same object as long as
 * the page shows the same thing, and null while it loads.
 * @param text what consultants read of the page when the student asks for a call
 */
export function useCountedVisit(page: MissionPage | null, text: string): void {
  useFocusEffect(
    useCallback(() => {
      if (!page) return;
      return startPopupAwareTimer(
        () => void stores.pushStore.startMission3(text, page),
        READING_TIME,
      );
    }, [page, text]),
  );
}

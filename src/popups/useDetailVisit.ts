import { useEffect } from 'react';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import type { MissionPage } from './missions/missionRules';
import { useCountedVisit } from './missions/useCountedVisit';

/**
 * Tells the pop-ups that a detail page is being read. Only for observers: it reads who is signed in.
 * @param page null while it loads
 * @param text what consultants read of the page when the student asks for a call
 */
export function useDetailVisit(page: MissionPage | null, text: string) {
  useCountedVisit(page, text);
  const student = useUserStore().info?.id_guest;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each student's visit counts once
  useEffect(() => {
    void stores.wenjuanPopupStore.recordDetailView(stores.userStore.info);
  }, [student]);
}

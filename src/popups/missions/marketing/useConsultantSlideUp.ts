import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { Id } from '#/api/catalogue/Id';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { markPopupShown, updateMajorViewCount } from './dailyViews';
import type { MarketingSlideUpHandle } from './MarketingSlideUp';

const WAIT = 10_000;

/** Whoever has told where they study, and has talked to nobody yet. */
function isWooed() {
  const { userStore, appStore } = stores;
  return (
    userStore.is_clue !== 1 &&
    Boolean(userStore.preference?.college_id) &&
    appStore.abtest.univ_lib_detail === 'b'
  );
}

/**
 * Counts a detail page's view, and brings up its `MarketingSlideUp`, which takes the answer as properties, for a
 * student who keeps coming back.
 * @param countedId whose views are counted; nothing while the page loads
 */
export function useConsultantSlideUp(
  key: Parameters<typeof markPopupShown>[0],
  countedId: Id | null | undefined,
) {
  const ref = useRef<MarketingSlideUpHandle>(null);

  useEffect(() => {
    if (!countedId || !isWooed()) return;
    let isHere = true;
    let cancel = () => {};
    void updateMajorViewCount(key, countedId).then((isDue) => {
      if (!isDue || !isHere) return;
      cancel = clock.after(WAIT, () => ref.current?.open(() => void markPopupShown(key)));
    });
    return () => {
      isHere = false;
      cancel();
    };
  }, [key, countedId]);

  return { ref, active: useIsFocused() };
}

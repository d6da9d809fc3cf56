import { useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import type { ArticleCategoryTab } from '#/api/records/home';
import type { PagerHandle } from '#/ui/lists/Pager';

/** A pager rests a fraction of a point beside its page on some screens. */
const AT_REST = 0.01;

/** Ties the strip and the panel to the pager. `pager` is spread on it. */
export function usePagerView(tabs: readonly ArticleCategoryTab[]) {
  const ref = useRef<PagerHandle>(null);
  const progress = useSharedValue(0);
  const [page, showPage] = useState(0);

  const setPage = (index: number) => {
    ref.current?.setPage(index);
    showPage(index);
    const tab = { related_id: tabs[index]?.type };
    void postClick(EventTypes.ButtonEvent, PageNames.Home, {}, ClickTypes.ArticleTab, tab);
  };
  const isIdle = () => Math.abs(progress.get() - Math.round(progress.get())) < AT_REST;

  return { page, setPage, isIdle, progress, pager: { ref, progress, onSettled: showPage } };
}

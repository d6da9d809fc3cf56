import type { usePostAnalysisData } from '#/api/analytics';
import { browseProgress } from './browseProgress';
import { useTableScroll } from './useTableScroll';

/** The scroll of a table whose screen's records tell how far it was read. */
export const useReadTableScroll = ({
  setCurrentRef,
  analyticsRef,
}: ReturnType<typeof usePostAnalysisData>) =>
  useTableScroll((scroll_top, content_height) => {
    const reached = browseProgress(scroll_top, content_height);
    const browse_progress = Math.max(analyticsRef.current.browse_progress, reached);
    setCurrentRef({ scroll_top, content_height, browse_progress });
  });

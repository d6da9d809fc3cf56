/** All that screens and stores need to record what a student does. */
export type { AnalyticsEvent, ClickFields, PageFields } from './AnalyticsEvent';
export { depthAccessTracker } from './depthAccessTracker';
export { ClickTypes, EventTypes, PageNames } from './ids';
export { postClick } from './postClick';
export { setPreviousPageSource } from './previousPage';
export {
  createPortrait,
  getPortrait,
  postInstallCode,
  postPushSet,
} from './recordHostCalls';
export { sendAnylysisData } from './sendAnylysisData';
export { sendSearchData } from './sendSearchData';
export { usePostAnalysisData } from './usePostAnalysisData';
export { usePostSearchData } from './usePostSearchData';

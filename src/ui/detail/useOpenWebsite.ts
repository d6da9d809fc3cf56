import { ClickTypes } from '#/api/analytics';
import { RootNavigation } from '#/navigation/RootNavigation';
import { usePressGuard } from '../usePressGuard';
import type { PostRecord } from './PostRecord';

/** 立即前往: opens a university's or a programme's own site. */
export const useOpenWebsite = (postAnalyticsData: PostRecord) =>
  usePressGuard((url: string) => {
    postAnalyticsData({ button_id: ClickTypes.SchoolWebsite, module_name: url });
    // Many are kept as "www.…".
    const address = url.trim().replace(/^(?!https?:)(?:\/\/)?/i, 'https://');
    RootNavigation.navigate('webview', { url: address, showClose: true });
  });

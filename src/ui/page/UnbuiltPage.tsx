import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { EventTypes, usePostAnalysisData } from '#/api/analytics';
import type { RouteDefaults } from '#/navigation/routes';
import { EmptyView } from './EmptyView';
import { Page } from './Page';

/** Stands in for a screen that is still to come, so that every address opens something. */
export function UnbuiltPage() {
  const { name, params } = useRoute<RouteProp<Record<string, RouteDefaults | undefined>>>();
  const { postAnalyticsData } = usePostAnalysisData(params?.pageId);

  useFocusEffect(
    useCallback(() => postAnalyticsData({ type: EventTypes.PageEvent }), [postAnalyticsData]),
  );

  return (
    <Page title={name}>
      <EmptyView title="页面建设中" />
    </Page>
  );
}

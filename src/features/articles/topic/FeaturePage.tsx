import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { toQueryString } from '#/core/addresses/queryString';
import { stores } from '#/core/state/stores';
import type { ScreenProps } from '#/navigation/screenProps';
import { ShareChannel } from '#/navigation/share/ShareParams';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { colors } from '#/ui/theme';
import { TopicBanner } from './TopicBanner';
import { TopicList } from './TopicList';
import { useTopic } from './useTopic';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** A share link also brings the filter. */
    featurepage: { topic_id?: string; [field: string]: unknown };
  }
}

const page = PageNames.FeaturePage;

/** A list of schools, programmes or cases that the editors have put together. */
export const FeaturePage = ({ route }: ScreenProps<'featurepage'>) => (
  <Topic key={toQueryString(route.params)} route={route} />
);

function Topic({ route: { params } }: ScreenProps<'featurepage'>) {
  const { topic_id = '' } = params;
  const { info, store, banner, isWithdrawn, status, reload } = useTopic(topic_id, params);
  const { postAnalyticsData } = usePostAnalysisData(page);
  useVisit(postAnalyticsData, { ending: 'stay' });
  const scrollY = useSharedValue(0);
  const showsTitle = useIsPast(scrollY, 20);
  const title = info?.title ?? '';

  if (isWithdrawn) {
    return (
      <Page header={<HeaderV2 hiddenRight />}>
        <EmptyView title="页面失效" />
      </Page>
    );
  }

  const openShare = () => {
    if (!info) return;
    postAnalyticsData({ button_id: ClickTypes.ShareRt });
    const state = store?.featureState ?? `topic_id=${topic_id}`;
    const card = {
      shareTitle: title,
      shareText: title,
      shareIcon: info.mini_cover || info.bannner || '',
      shareLink: `${ShareUrlPrefix()}/apptransfer?jumpurl=${encodeURIComponent(`pathar://featurepage?${state}`)}`,
      shareWXMinPath: `/subPackage2/featurePage/index?${state}`,
    };
    void stores.appStore.share(ShareChannel.miniProgram, card, { page, f_related_id: topic_id });
  };

  return (
    <View style={styles.page}>
      <HeaderV2
        left
        withSearch
        title={showsTitle ? title : ''}
        scrollY={banner?.isUnderHeader ? scrollY : undefined}
        onPressShare={openShare}
        style={styles.header}
      />
      <LoadingView loadingStatus={status} onRefresh={reload}>
        {store ? (
          <TopicList
            store={store}
            banner={banner}
            hasStrip={String(info?.has_select) === '1'}
            scrollY={scrollY}
            post={postAnalyticsData}
          />
        ) : (
          <TopicBanner banner={banner} />
        )}
      </LoadingView>
      <BottomSafeSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  header: { position: 'absolute' },
});

/*
 * Shows a country's home page: the head with its totals, then the panel of sections, in one scroll
 * view beneath a header. Two loads run side by side: useCountryHome yields the country and the
 * page's status, while the promises are fetched here and start out empty, so the page doesn't wait
 * for them. The scroll handler writes the offset into scrollY, which the header receives without a
 * React render.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { Region } from '#/api/regions';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { Page } from '#/ui/page/Page';
import { CountrySections } from './CountrySections';
import { countryLinks } from './countryLinks';
import { HeadBlock } from './HeadBlock';
import type { ServicePromise } from './PromiseGrid';
import { useCountryHome } from './useCountryHome';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    areahomepage: { id?: string };
  }
}

type Props = ScreenProps<'areahomepage'>;

export function AreaHomePage({ route: { params } }: Props) {
  const { id = '', wxPath } = params;
  // Without an id the page shows Australia, but analytics and countryLinks still get the id as it
  // came, then an empty string.
  const countryId = id || Region.Australia;
  const { postAnalyticsData } = usePostAnalysisData(PageNames.AreaHomePage, id);
  const { country, status, refresh } = useCountryHome(countryId);
  const [promises, setPromises] = useState<readonly ServicePromise[]>([]);
  // Runs again if postAnalyticsData changes identity, which would report the page and load the
  // promises a second time.
  useEffect(() => {
    postAnalyticsData({ type: EventTypes.PageEvent });
    // A non-zero code, or data that isn't an array, leaves the promises as they are.
    void api.getAllPromise<ServicePromise[]>().then(({ code, data }) => {
      if (!code && Array.isArray(data)) setPromises(data);
    });
  }, [postAnalyticsData]);

  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // In browsers a covered page measures nothing.
    if (layoutMeasurement.height > 0) scrollY.set(contentOffset.y);
  });

  const name = country.cname ?? '';
  const links = countryLinks(countryId, id, postAnalyticsData);
  // Until the load succeeds the header is black and gets no share option, since the share texts
  // need the country's name and route.
  const isLoaded = status === 'success';
  const shareOption = {
    shareTitle: `Orvane留学-留学${name}`,
    shareText: `${name}研究生留学申请条件-专业-排名-费用-Orvane留学`,
    shareIcon: country.pic ?? undefined,
    shareLink: `${ShareUrlPrefix()}/main/${country.route_m ?? ''}`,
    shareWXMinPath: `${wxPath}${countryId}&from=app`,
  };
  const header = (
    <HeaderV2
      title={name}
      scrollY={scrollY}
      black={!isLoaded}
      shareOption={isLoaded ? shareOption : undefined}
      pageInfo={{ f_related_id: id, page: PageNames.AreaHomePage }}
      style={styles.header}
    />
  );
  return (
    <Page header={header} status={status} onRefresh={refresh}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        <HeadBlock country={country} links={links} />
        <CountrySections country={country} promises={promises} links={links} />
      </Animated.ScrollView>
    </Page>
  );
}

/**
 * Taken out of the layout, so that the picture in HeadBlock reaches up beneath it; HeadBlock pads
 * its top by the header's height in return.
 */
const styles = StyleSheet.create({ header: { position: 'absolute' } });

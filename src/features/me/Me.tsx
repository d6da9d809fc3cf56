/*
 * Draws the student's page and tells its sections apart by the app store's init status: success
 * gives the scrolling page, loading the skeleton, and any other status an error view that fetches
 * the menu again. One record callback and one list object are created here and handed down, so the
 * header inside the list and its pinned copy show the same state. Scrolling sets two flags, one
 * for the top bar's ground and one for the pinned header. The refresh hook receives the list's own
 * loader, so the list must be created before it.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { adaptW, HEIGHT_HEADER, HEIGHT_STATUSBAR, PD_14 } from '#/core/device/layout';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { PullRefresh } from '#/ui/lists/PullRefresh';
import { LoadingError } from '#/ui/loading/LoadingError';
import { useTabBarHeight } from '#/ui/page/useTabBarHeight';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { colors } from '#/ui/theme';
import { MenuCard } from './MenuCard';
import { MeSkeleton } from './MeSkeleton';
import { ProfileBox } from './ProfileBox';
import { BANNER_BELOW, PreferenceInfoCard } from './preference/PreferenceInfoCard';
import { isPreferenceEmpty } from './preference/preferenceLines';
import { SchoolList } from './schools/SchoolList';
import { SchoolListHeader } from './schools/SchoolListHeader';
import { useFollowedSchools } from './schools/useFollowedSchools';
import { TopBar } from './TopBar';
import { useMeRecord } from './useMeRecord';
import { useMeRefresh } from './useMeRefresh';

/** Beyond it the top bar gets a ground. */
const SCROLLED = 10;

/** The student's own page: points, menu, study profile and school list. */
export const Me = observer(function Me() {
  const appStore = useAppStore();
  const { preference_format } = useUserStore().info ?? {};
  // Without a user or a saved profile this is an empty object, which counts as an empty preference
  // and so gives the schools the wider margin below the banner.
  const preference = preference_format?.data ?? {};
  const record = useMeRecord();
  const list = useFollowedSchools(record);
  const { isRefreshing, refreshMeData } = useMeRefresh(list.getChooseFollowList);
  // Goes into the bottom padding of the page: a bar of 83 leaves 95 free, while for one of 60 the
  // minimum of 90 holds.
  const tabBarHeight = useTabBarHeight();

  // The place of the schools section moves when the content above it changes its height, so it is
  // measured again on each change of the content size.
  const { places, place, measureAgain } = useSectionPlaces<'schools'>();
  const [isScrolled, setScrolled] = useState(false);
  const [isPastListTop, setPastListTop] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    // An offset of 10 still counts as unscrolled, 11 does not. Negative offsets from pulling the
    // page down leave the bar clear as well.
    setScrolled(y > SCROLLED);
    // Until the section has been measured its top counts as infinitely far down, so the pinned
    // header can't appear too early.
    setPastListTop(y >= (places.get('schools')?.top ?? Number.POSITIVE_INFINITY));
  };

  // Called with false for the header inside the list and with true for the copy over the page. The
  // copy is drawn after the top bar with the same height, so it covers the bar, and it stays away
  // while there are no schools.
  const renderSchoolListHeader = (sticky: boolean) => (
    <View style={sticky && styles.pinned}>
      <SchoolListHeader {...list} />
    </View>
  );

  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" />
      {appStore.initStatus === 'success' ? (
        <ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          onContentSizeChange={measureAgain}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{
            paddingTop: HEIGHT_HEADER,
            paddingBottom: Math.max(90, tabBarHeight + 12),
          }}
          refreshControl={
            <PullRefresh
              refreshing={isRefreshing}
              onRefresh={() => void refreshMeData(true)}
              progressViewOffset={HEIGHT_HEADER}
            />
          }
        >
          <ProfileBox record={record} />
          <MenuCard record={record} />
          <PreferenceInfoCard
            data={preference_format}
            onPressEdit={() => newRouteTo('preferencesetv2')}
          />
          <View
            {...place('schools')}
            style={[styles.schools, isPreferenceEmpty(preference) && styles.belowBanner]}
          >
            <SchoolList
              header={renderSchoolListHeader(false)}
              list={list}
              preference={preference}
              record={record}
            />
          </View>
        </ScrollView>
      ) : (
        <View style={styles.belowBar}>
          {appStore.initStatus === 'loading' ? (
            <MeSkeleton />
          ) : (
            <LoadingError onRefresh={() => void appStore.getMenu(true)} />
          )}
        </View>
      )}
      <TopBar isScrolled={isScrolled} record={record} />
      {isPastListTop && list.schools.length > 0 && renderSchoolListHeader(true)}
      {list.alert}
    </View>
  );
});

const styles = StyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: colors.page,
    backgroundImage: 'linear-gradient(180deg, #CFE1FF, #E9F1FF 180px, #F7F9FC 340px)',
  },
  belowBar: { flex: 1, paddingTop: HEIGHT_HEADER },
  schools: { marginTop: adaptW(12), marginHorizontal: PD_14 },
  belowBanner: { marginTop: BANNER_BELOW + adaptW(12) },
  pinned: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT_HEADER,
    paddingTop: HEIGHT_STATUSBAR,
    paddingHorizontal: 2 * PD_14,
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});

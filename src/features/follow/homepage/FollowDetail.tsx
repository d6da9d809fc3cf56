/*
 * Shows the homepage of one school or programme: a head with its profile, a join button and the
 * paged list of its updates. The route parameters become a subject, which decides what is loaded,
 * how the page words its labels and where the button at the foot leads. The profile and the
 * updates come from one hook, the join button and its question from another, and both buttons on
 * the page are fed by the same join state. Opening, leaving and going on to the details are
 * reported to analytics.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { ClickTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { PagedList } from '#/ui/lists/PagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { colors } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { DynamicItem } from '../feed/DynamicItem';
import { withFoldFlipped } from '../feedEdits';
import { JoinButton } from '../JoinButton';
import { kindWord, SCHOOL, type Subject, subject } from '../subject';
import { ProfileHead } from './ProfileHead';
import { TopBar } from './TopBar';
import { useHomepage } from './useHomepage';
import { useJoin } from './useJoin';

/**
 * Merges this route into the shared parameter type, so that `ScreenProps<'followdetail'>` knows
 * its fields.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** `type` is 1 for a school and 2 for a programme. */
    followdetail: { id?: Id; type?: Id; name?: string };
  }
}

/** All updates of one school or programme. */
export function FollowDetail({ route: { params } }: ScreenProps<'followdetail'>) {
  const about = subject(params.id ?? '', params.type);
  // Another subject gets another key and so a new page; without it the scroll position of the last
  // one would carry over.
  return <Homepage key={`${about.type} ${about.id}`} about={about} />;
}

/**
 * Prepares the records of this page and returns the function that sends further ones.
 */
function useHomepageRecords({ id, type }: Subject) {
  const analytics = usePostAnalysisData(PageNames.FollowDetail, id);
  const { setCurrentRef, postAnalyticsData } = analytics;
  useEffect(() => {
    // Just one of the two fields holds the id, and the other stays empty.
    setCurrentRef({
      f_university: type === SCHOOL ? id : '',
      f_major: type === SCHOOL ? '' : id,
      module_name: `${kindWord({ id, type })}关注主页`,
    });
  }, [id, type, setCurrentRef]);
  useScreenRecords(analytics, { leaving: false });
  // The report is sent by the cleanup, whichever way the student leaves. `postAnalyticsData` has
  // to stay the same between renders, or a change would send it while the page is still open.
  useEffect(
    () => () => postAnalyticsData({ button_id: ClickTypes.BackBtn, module_name: String(type) }),
    [type, postAnalyticsData],
  );
  return postAnalyticsData;
}

const Homepage = observer(function Homepage({ about }: { about: Subject }) {
  const { id, type } = about;
  const { isPermission } = useUserStore();
  const post = useHomepageRecords(about);
  const { profile, updates } = useHomepage(about);
  const { button, alert } = useJoin(about, post);

  const scrollY = useSharedValue(0);
  // The offset goes into a shared value, so `TopBar` can follow the scroll without this page being
  // rendered for each step.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  // Folds or unfolds in the rows of this page; the list in the user store isn't touched.
  const onOpenClose = useLasting((update: number) =>
    updates.edit((rows) => withFoldFlipped(rows, update)),
  );

  const openDetail = () => {
    const isSchool = type === SCHOOL;
    post({ button_id: isSchool ? ClickTypes.UnivDetail : ClickTypes.MajorDetail, related_id: id });
    newRouteTo(addressTo(isSchool ? 'univ' : 'major', { id }));
  };

  // Without an id the page shows the failure view and a retry does nothing, since there is nothing
  // to ask for. `TopBar` and the question stand outside `LoadingView`, so they don't depend on its
  // status. With two updates or fewer the foot is at least as high as `HEIGHT`, which leaves a
  // short list room to scroll.
  return (
    <View style={styles.screen}>
      <TopBar scrollY={scrollY} name={profile.name} button={<JoinButton {...button} />} />
      <LoadingView
        loadingStatus={id ? updates.status : 'error'}
        onRefresh={() => id && updates.reload()}
      >
        <PagedList
          list={updates}
          keyOf={(update) => update.id}
          renderItem={({ item }) => (
            <View style={styles.sheet}>
              <DynamicItem
                type="detail"
                data={item}
                isPermission={isPermission}
                onOpenClose={onOpenClose}
              />
            </View>
          )}
          ListHeaderComponent={
            <ProfileHead
              profile={profile}
              type={type}
              button={<JoinButton {...button} isLarge />}
            />
          }
          empty={<EmptyView title="暂无相关数据" style={[styles.sheet, styles.empty]} />}
          foot={{
            backgroundColor: colors.page,
            style: [styles.sheet, updates.items.length <= 2 && styles.tall],
          }}
          onScroll={onScroll}
          initialNumToRender={5}
          maxToRenderPerBatch={5}
          windowSize={5}
          onEndReachedThreshold={0.1}
          showsVerticalScrollIndicator={false}
        />
        <FootButton label={`查看${kindWord(about)}详情`} onPress={openDetail} />
      </LoadingView>
      {alert}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.page },
  sheet: { backgroundColor: colors.page },
  empty: { minHeight: HEIGHT - 300 },
  tall: { minHeight: HEIGHT },
});

/*
 * Shows the login guide without a token, and the feed with one. It also joins the feed to what
 * goes on around it: gaining focus or becoming the current home page takes the handover,
 * `followRefresh` reloads after a short delay, and screenshots and time spent are recorded. The
 * rows stay in the user store; the entry actions and their dialog come from `useFeedActions`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { colors } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { dropHandover, takeHandover } from '../handover';
import { FeedList } from './FeedList';
import type { FollowProps } from './FollowProps';
import { LoginGuide } from './LoginGuide';
import { PushPrompt } from './PushPrompt';
import { useFeedActions } from './useFeedActions';

const THIS_PAGE = 1;
const RELOAD_DELAY = 600;

const reloadSoon = () =>
  void clock.after(RELOAD_DELAY, () => void stores.userStore.getFourFollowList(true));

/** The store empties the last student's feed and loads the new one's by itself. */
function afterLogin() {
  void stores.userStore.getTopFourFollowList();
  dropHandover();
}

/** What is new at the schools and programmes that the student follows. The user store loads it. */
export const Follow = observer(function Follow(props: FollowProps) {
  const { hasHeader = true, selectId, showPushOpen } = props;
  const userStore = useUserStore();
  const { postAnalyticsData: post } = usePostAnalysisData(PageNames.Follow);
  const { actions, alert } = useFeedActions(props, post);

  // Must keep one identity while reading the latest `selectId`. If it changed with the page, the
  // focus effect below would run again, send a time too early and start counting from zero.
  const recordLeaving = useLasting((browsing_time: number) => {
    if (selectId === THIS_PAGE) post({ type: EventTypes.ScrollEvent, browsing_time });
  });
  // Runs at each focus, and again if its callback changes, hence the `useCallback`. The time is
  // counted per visit: leaving after 20 seconds and coming back starts at 0.
  useFocusEffect(
    useCallback(() => {
      const shownAt = clock.now();
      const seconds = () => clock.secondsSince(shownAt);
      const stopHearing = events.on('screenshot', () =>
        post({ type: EventTypes.ScreenshotEvent, browsing_time: seconds() }),
      );
      takeHandover();
      return () => {
        stopHearing();
        recordLeaving(seconds());
      };
    }, [post, recordLeaving]),
  );
  // Moving between the home tab's pages need not change the screen's focus, so the effect above
  // can miss it. This one covers that case.
  useEffect(() => {
    if (selectId === THIS_PAGE) takeHandover();
  }, [selectId]);
  useEffect(() => events.on('followRefresh', reloadSoon), []);

  // Has to stay below the hooks, as logging in or out must not change which of them run.
  if (!userStore.info?.token) return <LoginGuide onLoginSuccess={afterLogin} />;
  return (
    <View style={styles.feed}>
      {hasHeader && <HeaderV2 title="动态" style={styles.header} />}
      <LoadingView
        loadingStatus={userStore.loadingStatus}
        failureTop={140}
        onRefresh={() => void userStore.getFourFollowList()}
      >
        <FeedList page={props} actions={actions} />
      </LoadingView>
      {showPushOpen && <PushPrompt post={post} />}
      {alert}
    </View>
  );
});

/** The feed by itself, as a link opens it. */
export const FollowScreen = () => (
  <View style={styles.screen}>
    <Follow />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: colors.page,
    backgroundImage: 'linear-gradient(180deg, #D6E5FF, #F7F9FC 45%)',
  },
  feed: { flex: 1 },
  header: { backgroundColor: 'transparent' },
});

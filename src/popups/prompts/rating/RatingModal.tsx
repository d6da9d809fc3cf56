/*
 * Turns the store's `RatingModalVisible` flag into one question on the focused page. The flag
 * starts a delay, then a wait until nothing covers the page, and only then are the pop-up blocker
 * set and the showing reported. An answer lowers the flag, which hides the question and resets the
 * wait through the effect's cleanup.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { ClickTypes, type usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { IS_IOS } from '#/core/device/platform';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import { whenPopupsIdle } from '#/popups/whenPopupsIdle';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { useModalLock } from '#/ui/layers/useModalLock';
import {
  CrossPlatformModal,
  type DialogButton,
  RATING,
  type RatingResult,
} from './CrossPlatformModal';
import { openStorePage } from './openStorePage';
import { RatingStars } from './RatingPictures';

type Props = { postAnalyticsData: ReturnType<typeof usePostAnalysisData>['postAnalyticsData'] };

/**
 * In milliseconds; leaving the page sooner cancels the question.
 */
const DELAY = 1000;

const block = (isBlocked: boolean) =>
  stores.popupSchedulerStore.setBlocked('modal:rating', isBlocked);

/** Asks engaged students, on a detail page that they have just opened, whether the app is good. */
export const RatingModal = observer(function RatingModal({ postAnalyticsData }: Props) {
  const userStore = useUserStore();
  const isFocused = useIsFocused();
  // Several detail pages may be mounted and share the flag; only the focused one may ask.
  const isWanted = userStore.RatingModalVisible && isFocused;
  const [isDue, setDue] = useState(false);
  // `isDue` falls only in the cleanup, so `isWanted` is needed here to hide the question in the
  // very render in which it ends.
  const isVisible = isWanted && isDue;
  useModalLock('rating-modal', isVisible);
  useLayerReport('rating_modal_view', isVisible);
  // Withdraws the question without telling the server of an answer.
  useCloseAll(() => userStore.setRatingModalVisible(false));

  const show = useEffectEvent(() => {
    setDue(true);
    block(true);
    postAnalyticsData({ button_id: ClickTypes.RatingModalShow });
  });
  useEffect(() => {
    if (!isWanted) return;
    // `cancel` first stops the delay and later the idle wait, so the cleanup ends whichever is
    // running.
    let cancel = clock.after(DELAY, () => {
      cancel = whenPopupsIdle(() => show());
    });
    return () => {
      cancel();
      setDue(false);
      // The Android card holds pop-ups back until it has left the screen.
      if (IS_IOS) block(false);
    };
  }, [isWanted]);

  // Good and feedback are reported by their buttons, so only `later` is reported here. For
  // feedback the button calls this first; the dialog's own call then finds the flag down and
  // returns.
  const close = (result: RatingResult) => {
    // Each showing is answered once.
    if (!userStore.RatingModalVisible) return;
    userStore.setRatingModalVisible(false);
    if (result !== RATING.later) return;
    void api.feedbackClick(RATING.later);
    postAnalyticsData({ button_id: ClickTypes.RatingModalClose });
  };

  const buttons: DialogButton[] = [
    {
      text: '挺好！鼓励一下',
      // Leaves the closing to the dialog's `onClose`, which follows.
      onPress: () => {
        postAnalyticsData({ button_id: ClickTypes.RatingModalGood });
        void openStorePage().catch(() => {});
        void api.feedbackClick(RATING.good);
      },
    },
    {
      text: '不好，提意见',
      style: IS_IOS ? 'default' : 'cancel',
      // Closes before the new page opens, so the flag is already down when focus moves.
      onPress: () => {
        void api.feedbackClick(RATING.feedback);
        postAnalyticsData({ button_id: ClickTypes.RatingModalFeedBack });
        close(RATING.feedback);
        newRouteTo(`${IntegralUrlPrefix()}/userfeedback`);
      },
    },
  ];
  // On Android the card's cross and the back button do this.
  if (IS_IOS) buttons.push({ text: '下次再说' });

  return (
    <CrossPlatformModal
      isVisible={isVisible}
      title="觉得Orvane留学好用吗？留下你的评价吧～"
      buttons={buttons}
      content={<RatingStars />}
      onClose={close}
      onHidden={() => block(false)}
    />
  );
});

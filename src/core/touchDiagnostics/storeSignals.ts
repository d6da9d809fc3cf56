/*
 * Collects flags from several stores into one table of named signals and, while watched, feeds
 * them to the modal log.
 */
import { reaction } from 'mobx';
import { stores } from '#/core/state/stores';
import { records } from './records';
import { recordTouchDiagnosticsModal } from './recordTouchDiagnosticsModal';

/** What the stores say is up, whether or not anything shows. */
export function readStoreSignals() {
  const { appStore, popupSchedulerStore, pushStore, imageStore, userStore } = stores;
  return {
    app_landing_ad: appStore.adShow,
    app_message_box: appStore.message.show,
    app_share: appStore.showShare,
    app_top_menu: appStore.showTopMenu,
    app_clue_form: appStore.clueForm.show,
    scheduled_popup: popupSchedulerStore.activePopup !== null,
    hidden_webview: appStore.webviewUrl !== '',
    push_notification: pushStore.notificationMission.show,
    push_collection: pushStore.collectionMission.show,
    push_phone: pushStore.mission3.show,
    image_preview: imageStore.isModalOpen,
    case_image_preview: imageStore.isCaseModalOpen,
    rating_modal_request: userStore.RatingModalVisible,
    guide_modal_request: userStore.showGuideModal,
  };
}

/** Logs each change of a signal. The answer ends it. */
export function watchStoreSignals(): () => void {
  // Each run builds a new array, which MobX takes for a change. The effect therefore gets all
  // signals, changed or not, and `recordTouchDiagnosticsModal` drops those that stayed the same.
  const signals = () => Object.entries(readStoreSignals());
  // A reaction skips its effect on the first run, so the starting values are set here. What is
  // already up is not logged as just opened.
  for (const [name, visible] of signals()) records.visibility.set(name, visible);
  return reaction(signals, (changed) => {
    for (const [name, visible] of changed) {
      recordTouchDiagnosticsModal(name, visible, {}, 'store_watch');
    }
  });
}

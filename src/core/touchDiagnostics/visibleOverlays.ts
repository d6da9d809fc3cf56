/*
 * Lists the layers that are up, from store flags read on the spot and from what views last said of
 * themselves. While the list has entries, `mayBeLost` takes no touch for lost.
 */
import { records } from './records';
import { readStoreSignals } from './storeSignals';

/** These show nothing by themselves. */
const UNSEEN_SIGNALS = ['scheduled_popup', 'hidden_webview'];

/**
 * Must match the names given to `recordTouchDiagnosticsModal`; a view not listed here doesn't
 * count, whatever it reports.
 */
const BLOCKING_VIEWS = [
  'app_landing_ad_view',
  'app_popup_view',
  'batch_follow_modal',
  'clue_form_view',
  'guide_modal_view',
  'image_modal_view',
  'message_box_view',
  'notification_modal_view',
  'phone_modal_view',
  'rating_modal_view',
  'share_image_view',
  'stage_guide_mask',
  'top_menu_view',
  'home_popup_view',
  'home_questionnaire_view',
  'home_guide_entry',
];

export const activeSignals = () =>
  Object.entries(readStoreSignals()).flatMap(([name, isActive]) => (isActive ? [name] : []));

/** The layers that rightly keep touches from the page below. */
export const visibleOverlays = () => [
  ...activeSignals().filter((name) => !UNSEEN_SIGNALS.includes(name)),
  ...BLOCKING_VIEWS.filter((name) => records.visibility.get(name)),
];

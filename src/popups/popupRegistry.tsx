/*
 * Maps each pop-up type to its category, its priority and the view that draws it, and registers
 * them all with the scheduler. A view gets the request's `payload`, of which it reads the fields
 * it needs, and `close`, which it receives as `onClose` or `onHidden`.
 */
import type { AppPopup } from '#/api/records/app';
import { type Stores, stores } from '#/core/state/stores';
import { ScheduledGuideModal } from './guides/ScheduledGuideModal';
import { ScheduledHomeGuide } from './guides/ScheduledHomeGuide';
import { MessageBoxModal } from './missions/MessageBoxModal';
import type { MissionPage } from './missions/missionRules';
import { NotificationPromptModal } from './missions/NotificationPromptModal';
import { PhoneConsultModal } from './missions/PhoneConsultModal';
import type { BatchFollowCandidate } from './overlays/batchFollow/BatchFollowCandidate';
import { ScheduledBatchFollowModal } from './overlays/batchFollow/ScheduledBatchFollowModal';
import type { PopupDefinition, PopupRequest } from './PopupRequest';
import { HomeWenjuanPopup } from './prompts/HomeWenjuanPopup';
import { PopupAdView } from './prompts/PopupAdView';

/** What the types that have one find in their payload. Hosted pages file requests too and may leave all out. */
type Payload = Partial<{
  popup: AppPopup;
  message: Stores['appStore']['message'];
  pageInfo: MissionPage;
  candidates: BatchFollowCandidate[];
  userKey: string;
}>;

/**
 * Turns a missing payload into an empty object, so a field read from it is undefined instead of
 * throwing. The fields' contents are not checked here.
 */
const read = (payload: PopupRequest['payload']): Payload => payload ?? {};

/** Every pop-up that the scheduler may show. A view calls `close` when it has left the screen. */
export const popupRegistry = {
  'app-update': {
    category: 'system',
    priority: 100,
    render: ({ payload, close }) => <PopupAdView popup={read(payload).popup} onClose={close} />,
  },
  'home-ad': {
    category: 'activity',
    priority: 0,
    // The same view as for `app-update`: `PopupAdView` tells the kinds apart by the record itself.
    render: ({ payload, close }) => <PopupAdView popup={read(payload).popup} onClose={close} />,
  },
  'guide-modal': {
    category: 'function',
    priority: 100,
    render: ({ close }) => <ScheduledGuideModal onClose={close} />,
  },
  'home-guide': {
    category: 'function',
    priority: 90,
    render: ({ close }) => <ScheduledHomeGuide onClose={close} />,
  },
  'home-questionnaire': {
    category: 'function',
    priority: 80,
    // `byUrgency` compares priorities only within a category. Among requests with the `function`
    // values here, the guide modal (100) leads, then the notification prompt (95), the home guide
    // (90), this one (80) and batch follow (10).
    render: ({ close }) => <HomeWenjuanPopup onClose={close} />,
  },
  'message-box': {
    category: 'serviceInterrupt',
    priority: 100,
    render: ({ payload, close }) => (
      <MessageBoxModal message={read(payload).message} onHidden={close} />
    ),
  },
  notification: {
    category: 'function',
    priority: 95,
    render: ({ close }) => <NotificationPromptModal onHidden={close} />,
  },
  phone: {
    category: 'activity',
    priority: 80,
    // Category goes before priority: with these values an `activity` of 80 still comes after batch
    // follow, a `function` of 10.
    render: ({ payload, close }) => (
      <PhoneConsultModal pageInfo={read(payload).pageInfo} onHidden={close} />
    ),
  },
  'batch-follow': {
    category: 'function',
    priority: 10,
    // Either field may be undefined, so the modal has to cope without candidates or key.
    render: ({ payload, close }) => (
      <ScheduledBatchFollowModal
        candidates={read(payload).candidates}
        userKey={read(payload).userKey}
        onClose={close}
      />
    ),
  },
} satisfies Record<string, PopupDefinition>;

/** Runs once, before anybody files a request. */
export function registerAppPopups(): void {
  // The object's keys become the type names under which the scheduler knows the definitions.
  for (const [type, definition] of Object.entries(popupRegistry)) {
    stores.popupSchedulerStore.register(type, definition);
  }
}

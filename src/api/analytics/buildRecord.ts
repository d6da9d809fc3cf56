import type { AnalyticsEvent, PreviousPage } from './AnalyticsEvent';
import { EventTypes } from './ids';
import { withoutSecrets } from './withoutSecrets';

export type AnalyticsRecord = ReturnType<typeof newRecord>;

const measure = (value: unknown) => (typeof value === 'number' && value > 0 ? value : 0);

/** The order of the fields is the event's own. */
function newRecord(event: AnalyticsEvent, previousPage: PreviousPage, now: number) {
  const record = { ...previousPage, ...event };
  return {
    ...record,
    f_page_params: withoutSecrets(record.f_page_params),
    module_name: withoutSecrets(event.module_name),
    scroll_top: event.scroll_top ?? 0,
    anchor_name: event.anchor_name ?? '',
    init_y: event.init_y ?? 0,
    browse_progress: measure(event.browse_progress),
    browsing_time: measure(event.browsing_time),
    playback_time: measure(event.playback_time),
    playback_progress: measure(event.playback_progress),
    in_time: now,
  };
}

const FOLLOW_UPS: number[] = [
  EventTypes.BackgroundEvent,
  EventTypes.ForegroundEvent,
  EventTypes.OtherEvent,
];

/**
 * The record to send for an event, and the one to keep for the events that follow. Those of the app as
 * a whole tell how the last record went on: they belong to its page, whatever page they name.
 */
export function buildRecord(
  event: AnalyticsEvent,
  kept: AnalyticsRecord | null,
  previousPage: PreviousPage,
  now: number,
) {
  if (!kept || !FOLLOW_UPS.includes(event.type)) {
    const record = newRecord(event, previousPage, now);
    return { kept: record, sent: record };
  }
  const next: AnalyticsRecord = {
    ...kept,
    type: event.type === EventTypes.OtherEvent ? EventTypes.ButtonEvent : event.type,
    browsing_time: measure(event.browsing_time),
    in_time: now,
  };
  const sent = {
    ...next,
    button_id: event.button_id || next.button_id || '',
    module_name: withoutSecrets(event.module_name) || next.module_name,
  };
  return { kept: next, sent };
}

import { postToRecordHost } from '#/api/analytics/postToRecordHost';
import type { Id } from '#/api/catalogue/Id';
import type { HomeAdRecord } from '#/api/records/home';
import { clock } from '#/core/time/clock';

const AD_POSITION_FIRST_WATERFALL = 'first_waterfall';

export const AdBehaviorEvent = {
  Expose: 'ad_expose',
  Click: 'ad_click',
  Error: 'ad_error',
} as const;

export const AdErrorType = {
  InterfaceTimeout: 'interface_timeout',
  ImageLoadFail: 'image_load_fail',
  EmptyResponse: 'empty_response',
} as const;

type ErrorType = (typeof AdErrorType)[keyof typeof AdErrorType];

type AdBehaviorRecord = { ad_position: string; trigger_time: number } & (
  | {
      event_name: 'ad_expose' | 'ad_click';
      ad_id: Id;
      ad_text: string;
      ad_url: string;
      sort_index: number;
    }
  | { event_name: 'ad_error'; error_type: ErrorType }
);

/** By this an ad is known again; without one it is never counted as seen. */
export const getAdBehaviorId = (ad?: HomeAdRecord | null) => String(ad?.id ?? '');

export const buildAdBehaviorContent = (
  event_name: 'ad_expose' | 'ad_click',
  ad: HomeAdRecord,
  sort_index: number,
): AdBehaviorRecord => ({
  event_name,
  ad_id: ad.id ?? '',
  ad_position: AD_POSITION_FIRST_WATERFALL,
  ad_text: ad.title_adv || ad.descript || '',
  ad_url: ad.url ?? '',
  sort_index,
  trigger_time: clock.now(),
});

/** Nobody waits for these reports, and a lost one is lost. */
export const sendAdBehavior = (record: AdBehaviorRecord) =>
  postToRecordHost('/api/adbehavioredit', record);

export const sendAdError = (error_type: ErrorType) =>
  sendAdBehavior({
    event_name: AdBehaviorEvent.Error,
    ad_position: AD_POSITION_FIRST_WATERFALL,
    error_type,
    trigger_time: clock.now(),
  });

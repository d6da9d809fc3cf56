/*
 * Builds the requests about advisers from positional arguments or a fields object and leaves
 * sending to post. Constants such as source and from_page are added here, so callers neither pass
 * nor change them.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/**
 * Drops every falsy value, so 0 goes as well as '', null and undefined.
 */
const withoutEmpty = (fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

/** Consultants, bookings and contact links. */
export const advisers = {
  getAdviserInfo: <T>(id: Id) => post<T>('front/adviser/show', { id }),
  getShowmt: <T>(id: Id) => post<T>('front/adviser/showmt', { id }),
  getAdviserCases: <T>(id: Id, page: number, page_size = 20, is_new = 0) =>
    post<T>('front/adviser/cases', { id, page, page_size, is_new }),
  getAdviserArticles: <T>(id: Id, page: number, page_size = 20) =>
    post<T>('front/adviser/articles', { id, page, page_size }),
  getAdviserEvalutions: <T>(adviser_id: Id, page: number, page_size = 20) =>
    post<T>('adviserevaluates', { adviser_id, page, page_size }),
  getBoothAdviserList: <T>(fields: Fields = {}) => post<T>('front/bannerBoothAdviserList', fields),
  // The version comes after the spread and so replaces one given by the caller.
  getServiceRecommend: <T>(fields: Fields = {}) =>
    post<T>('front/adviser/serviceRecommend', { ...fields, version: 380 }),
  getBaseClueInfo: <T>(adviser_id: Id) => post<T>('front/adviser/cluefirst', { adviser_id }),
  // Phone, study and areas are all strings, so only their order keeps them apart.
  submitClues: <T>(adviser_id: Id, phone: string, study: string, areas: string, willing: number) =>
    post<T>('front/adviser/cluesecond', {
      adviser_id,
      study,
      phone,
      areas,
      willing,
      source: 1,
      from_page: 'adviser',
    }),
  agreeAppointment: <T>(fields: Fields = {}) =>
    post<T>('app/front/adviser/agreeAppointment', fields),
  getUserRuleJudge: <T>() => post<T>('app/front/adviser/ruleJudge'),
  getAllPromise: <T>() => post<T>('commitment/app/all'),
  // Pass '' to skip an argument in the middle. For example, (12, 'case', '', 0, '', 'footer')
  // sends just t, adviser_id, source and click_scene; the booth id 0 is dropped like an empty one.
  getAdviserCustomAcquisition: <T>(
    adviser_id: Id,
    t: Id = '',
    channel_code: Id = '',
    booth_record_id: Id = '',
    exclusive_id: Id = '',
    click_scene: Id = '',
    click_scene_id: Id = '',
  ) =>
    post<T>(
      'wecom/acquisition/getAdviserCustomAcquisitionV2',
      withoutEmpty({
        t,
        adviser_id,
        source: 1,
        channel_code,
        booth_record_id,
        exclusive_id,
        click_scene,
        click_scene_id,
      }),
    ),
  getKyAdviser: <T>() => post<T>('wecom/acquisition/getBackgroundAdviser'),
  getCustomerAcquisition: <T>() => post<T>('customer_acquisition/index'),
};

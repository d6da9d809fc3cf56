/*
 * Sends the requests for app start, lead forms, points and sharing. Four of them, the popup, the
 * app config and the two form states, first ask a test scenario and reach the server only when it
 * has no answer. The others go straight to post.
 */
import { post } from '#/api/client/post';
import clientConfig from '#/api/clientConfig';
import type { Fields } from '#/api/types';
import { IS_DEBUG } from '#/core/settings/globals';
import type { Id } from './Id';
import {
  getPopupMockAppConfig,
  getPopupMockAppPopup,
  getPopupMockFormState,
  getPopupMockFormStateEvent,
} from './testScenarios';

/** App start, home, lead forms, points and sharing. */
export const app = {
  indexNew: <T>() => post<T>('v5/index_new'),
  discoverIndex: <T>() => post<T>('v1/discover/index'),
  getWaterFall: <T>(fields: Fields = {}) => post<T>('v4/getWaterFall', fields),
  getHomeLiveList: <T>() => post<T>('live/livead'),
  getAcode: <T>() => post<T>('v1/app/acode'),
  updateCid: <T>(fields: Fields = {}) => post<T>('v1/app/cid/update', fields),
  // Only null or undefined from the scenario leads to the server; any other value is returned as
  // the answer and nothing is posted. The request therefore starts after an await, not during the
  // call itself.
  appPopupNew: async <T>() => (await getPopupMockAppPopup()) ?? post<T>('v1/app/popup_new'),
  appAdsLanding: <T>() => post<T>('v1/app/ads/landing'),
  appConfig: async <T>() => (await getPopupMockAppConfig()) ?? post<T>('v1/app/config'),
  recordRedDots: <T>(fields: Fields = {}) => post<T>('v1/readAction', fields),
  getOneReadType: <T>(fields: Fields = {}) => post<T>('v1/getOneReadType', fields),
  getAreas: <T>(fields: Fields = {}) => post<T>('v1/category/list', fields),
  // Without arguments it asks for id 0 at level 1.
  getCategoryClass: <T>(id = 0, level = 1) => post<T>('v1/category/class', { id, level }),
  getPositionPubtypes: <T>() => post<T>('v3/collegeapp/positionPubtypes'),
  listordertype: <T>(fields: Fields = {}) => post<T>('v1/app/listordertype', fields),
  getPushSetting: <T>() => post<T>('v1/setting/baseSetting'),
  recordNotifications: <T>(id = 1) => post<T>('market/app/addRecord', { id }),
  reportDepthAccess: <T>() => post<T>('ad/deepView'),
  getCaseModule: <T>() => post<T>('app/newerPop/cases'),
  getNewUserGuideModal: <T>() => post<T>('app/v2/newerPop/check'),
  setWakeTime: <T>() => post<T>('app/newerPop/wake'),

  getClueUserInfo: <T>() => post<T>('v3/user/personalinfo'),
  getClueCalcyear: <T>(fields: Fields = {}) => post<T>('clue/calcyear', fields),
  getCollegeListOrder: <T>(fields: Fields = {}) => post<T>('colleges/listorder', fields),
  addClue: <T>(fields: Fields = {}) => post<T>('clue/addcluebym', fields),
  customFormState: async <T>(fields: Fields = {}) =>
    (await getPopupMockFormState()) ?? post<T>('customForm/frontend/state', fields),
  // The scenario sees the action alone, while the server gets all the fields.
  customFormStateEvent: async <T>(fields: Fields = {}) =>
    (await getPopupMockFormStateEvent(fields.action)) ??
    post<T>('customForm/frontend/stateEvent', fields),

  getTodaySignState: <T>() => post<T>('sign/detail'),
  getCheckdata: <T>(scene: number) => post<T>('integral/checkdata', { scene }),
  dailyShare: <T>(collectId: Id, collectType: Id, shareType = 7) =>
    post<T>('info/shareintegral', { collectId, collectType, shareType }),
  getPoster: <T>(fields: Fields = {}) => post<T>('v1/oss/posters', fields),
  getShareParams: <T>(type: Id, id: Id) => post<T>('share/attach', { type, id }),
  // While IS_DEBUG() holds, the code leads to the trial version whatever envVersion says;
  // otherwise envVersion counts, with release as the default. The check runs on each call, so a
  // changed host takes effect at once. To name another appid, pass undefined for scene and
  // envVersion, which keeps their defaults.
  getQrCode: <T>(
    path: string,
    scene = '',
    envVersion = 'release',
    appid = clientConfig.mp['1002'].app_id,
  ) =>
    post<T>('share/getQrcode', {
      path,
      scene,
      appid,
      env_version: IS_DEBUG() ? 'trial' : envVersion,
    }),
};

/*
 * Ties each method to one server path and returns the promise of post as it is, so nothing is kept
 * here and failures reach the caller. T is the caller's claim about the answer; nothing here
 * checks it. Methods with a fields parameter pass it on whole, and those with named parameters
 * build the object themselves.
 */
import { _getUserInfo } from '#/api/client/getUserInfo';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Login, profile, messages and study preferences. */
export const account = {
  signin: <T>(fields: Fields = {}) => post<T>('v1/user/signin', fields),
  sendCaptcha: <T>(fields: Fields = {}) => post<T>('v1/user/captcha/send', fields),
  onekeylogin: <T>(fields: Fields = {}) => post<T>('v1/user/onekeylogin', fields),
  verifyPhoneLogin: <T>(fields: Fields = {}) => post<T>('v1/user/verifyphonelogin', fields),
  wxlogin: <T>(fields: Fields = {}) => post<T>('v1/user/wxlogin', fields),
  wxbindPhone: <T>(fields: Fields = {}) => post<T>('v1/user/wxbind', fields),
  getUserInfo: <T>() => post<T>('v1/user/profile/show'),
  avatarRandom: <T>() => post<T>('v1/user/profilephotos/random'),
  updateBirth: <T>(birth: string) => post<T>('v1//user/birth', { birth }),
  // Picks three fields, so a form's repeated password is not sent. One that is absent stays in the
  // object as undefined.
  updatePassword: <T>({ mobile, captcha, password }: Fields = {}) =>
    post<T>('v1/user/resetpassword', { mobile, captcha, password }),
  userMenu: <T>() => post<T>('v1/user/index_v2'),
  accountDeregister: <T>(fields: Fields = {}) => post<T>('v1/user/deregister', fields),
  deregisterOptions: <T>() => post<T>('v1/user/getDereReasonList'),
  feedBackTrigger: <T>(fields: Fields = {}) => post<T>('v1/user/feedBackTrigger', fields),
  feedbackClick: <T>(status = 1) => post<T>('v1/user/feedBackCli', { status }),

  unReadAppMsgNo: <T>(fields: Fields = {}) => post<T>('v1/app/msgno', fields),
  unReadAppMsgNoNew: <T>() => post<T>('app/msg/newMsgNumAfterLastEnter'),
  recordMsgCenterEnter: <T>() => post<T>('app/msg/recordMsgCenterEnter'),
  getNewMsgList: <T>() => post<T>('msg/catelistV2'),
  // The page size comes before the page: getMsgByType(2, 20, 3) asks for page 3 of type 2 with 20
  // per page. Both are numbers, so the compiler does not notice a swap.
  getMsgByType: <T>(type: Id, page_size: number, page: number) =>
    post<T>('msg/showlist', { type, page, page_size }),
  setMsgReaded: <T>(id: Id) => post<T>('msg/show', { id }),
  setAllMsgReaded: <T>() => post<T>('msg/totalRead'),
  getCollegeMsgList: <T>(fields: Fields = {}) => post<T>('notice/msg/index', fields),
  setCollegeMsgReaded: <T>(read_id: Id) => post<T>('notice/msg/read', { read_id }),
  getMySetting: <T>() => post<T>('notice/msgSetting/index'),
  editMySetting: <T>(fields: Fields = {}) => post<T>('notice/msgSetting/edit', fields),

  preference: {
    create: <T>(fields: Fields = {}) => post<T>('preference/create', fields),
    getPreference: <T>() => post<T>('preference/getPreference'),
    areas: <T>() => post<T>('preference/areas'),
  },
  // Same path as preference.getPreference, but with the guest id as uid. The user info is awaited
  // first, so if that fails, no request goes out.
  getPreference: async <T>() =>
    post<T>('preference/getPreference', { uid: (await _getUserInfo()).id_guest }),
  majorPreferenceSort: <T>(fields: Fields = {}) => post<T>('preference/sortPreference', fields),
  collegeMajors: <T>(fields: Fields = {}) => post<T>('topmeet/collegesMajors', fields),
};

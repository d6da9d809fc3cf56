import type { screens } from '#/app/screens';
import type { TabName } from '#/navigation/tabs';

/**
 * Addresses at which each screen has data for the client with a contract. `e2e/screens.spec.ts` opens them all
 * in a browser, `src/app/screens.test.tsx` on both phones.
 */
export const SCREEN_ADDRESSES: Record<keyof typeof screens | TabName, string[]> = {
  tab: ['tab'],
  home: ['home'],
  apply: ['apply'],
  square: ['square'],
  course: ['course'],
  me: ['me'],

  report: ['report'],
  reportdetail: ['reportdetail?id=1'],
  reportsearch: ['reportsearch?keyword=大学'],
  reportresult: ['reportresult?keyword=大学'],
  college: ['college?id=1'],
  collegelist: ['collegelist?tab=1'],
  achievement: ['achievement?id=1'],
  achievementlist: ['achievementlist'],

  innertab: ['innertab?tab=1&area_id=7'],
  searchv2: ['searchv2'],
  searchresultv2: [
    'searchresultv2?keyword=大学&search_type=2&click_source=1',
    'searchresultv2?keyword=曼彻斯特大学',
  ],
  searchlistv2: ['searchlistv2?type=2&keyword=大学&coll_type=1'],

  login: ['login'],
  acode: ['acode'],
  modifypasspage: ['modifypasspage'],
  bindphonepage: ['bindphonepage'],
  bindwxpage: ['bindwxpage'],
  help: ['help'],
  setting: ['setting'],
  messageset: ['messageset'],
  privacyauthorization: ['privacyauthorization'],
  usersetting: ['usersetting'],
  nickerpage: ['nickerpage'],
  deregister: ['deregister'],
  pk: ['pk?ids=1,37,121,190'],
  selectmajor: ['selectmajor?tab=1'],
  pkuniv: ['pkuniv?id=1&type=1'],
  univ: ['univ?id=1'],
  newuniv: ['newuniv?id=18'],
  schoolmajorlist: ['schoolmajorlist?id=1&name=帝国理工学院专业列表'],
  articlelist: ['articlelist?school_id=1&infotype=1', 'articlelist?country_id=7&infotype=2'],
  photoalbum: ['photoalbum?id=1'],
  areahomepage: ['areahomepage?id=7'],
  major: ['major?id=1'],
  newmajor: ['newmajor?id=190'],
  majorcourse: ['majorcourse?id=1'],
  case: ['case?id=1'],
  newcase: ['newcase?id=2'],
  webview: ['webview?url=http%3A%2F%2Flocalhost%3A4102%2Fabout'],

  yasi: ['yasi'],
  yasilist: ['yasilist'],
  yasidetail: ['yasidetail?id=1&barTitle=Hometown&topic_no=1'],
  yasimyrecord: ['yasimyrecord?id=1&title=Hometown&question=Where%20is%20your%20hometown%3F'],
  yasiscorerecord: ['yasiscorerecord'],
  mocktest: ['mocktest'],
  mockstart: ['mockstart'],
  mockrecord: ['mockrecord'],
  mockdetail: ['mockdetail?id=1'],
};

/** Only the app itself opens these: in a browser their addresses must lead to the tabs. */
export const BY_APP_ONLY = ['bindphonepage'];

/**
 * Everything that differs between installations; the README explains each name. The bundler replaces
 * `process.env.EXPO_PUBLIC_…` only where it is written out, so every name stands here in full.
 */
export const config = {
  apiBase: process.env.EXPO_PUBLIC_API_BASE ?? '',
  testApiBase: process.env.EXPO_PUBLIC_TEST_API_BASE ?? '',
  /** Empty: testers can't switch to it. */
  sandboxApiBase: process.env.EXPO_PUBLIC_SANDBOX_API_BASE ?? '',
  contentHost: process.env.EXPO_PUBLIC_CONTENT_HOST ?? '',
  /** Serves what was uploaded to the object store. */
  configHost: process.env.EXPO_PUBLIC_CONFIG_HOST ?? '',
  recordHost: process.env.EXPO_PUBLIC_RECORD_HOST ?? '',
  /** With its scheme, "wss://…". */
  socketHost: process.env.EXPO_PUBLIC_SOCKET_HOST ?? '',
  webHost: process.env.EXPO_PUBLIC_WEB_HOST ?? '',
  testWebHost: process.env.EXPO_PUBLIC_TEST_WEB_HOST ?? '',
  pointsHost: process.env.EXPO_PUBLIC_POINTS_HOST ?? '',
  shareHost: process.env.EXPO_PUBLIC_SHARE_HOST ?? '',
  testShareHost: process.env.EXPO_PUBLIC_TEST_SHARE_HOST ?? '',
  mainSite: process.env.EXPO_PUBLIC_MAIN_SITE ?? '',
  secondMobileSite: process.env.EXPO_PUBLIC_SECOND_MOBILE_SITE ?? '',
  /** Where students sign contracts: not a site of the service. */
  contractSigningHost: process.env.EXPO_PUBLIC_CONTRACT_SIGNING_HOST ?? '',
  objectStore: process.env.EXPO_PUBLIC_OBJECT_STORE ?? '',
  /** The folder of the script and skin that play the videos inside articles. */
  webPlayer: process.env.EXPO_PUBLIC_WEB_PLAYER ?? '',
  /** The folder of the library that draws PDFs. */
  pdfViewer: process.env.EXPO_PUBLIC_PDF_VIEWER ?? '',
  /** Empty: nobody is told. */
  crashReportAddress: process.env.EXPO_PUBLIC_CRASH_REPORT_ADDRESS ?? '',
  /** Of customer service, as people read it: with hyphens. */
  hotline: process.env.EXPO_PUBLIC_HOTLINE ?? '',
  /** What is dialled: digits, which may be another number's. */
  hotlineDial: process.env.EXPO_PUBLIC_HOTLINE_DIAL ?? '',
  /** Where questions about the admission reports go. */
  admissionsMail: process.env.EXPO_PUBLIC_ADMISSIONS_MAIL ?? '',
  /** This app's number in Apple's store. */
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',
  /** Where an Android app is looked up by its package, which follows. */
  androidStoreSearch: process.env.EXPO_PUBLIC_ANDROID_STORE_SEARCH ?? '',
  signSecret: process.env.EXPO_PUBLIC_SIGN_SECRET ?? '',
  /** The server expects it in every search of the school lists. */
  schoolListMarker: Number(process.env.EXPO_PUBLIC_SCHOOL_LIST_MARKER ?? 0),
  uploadWord: process.env.EXPO_PUBLIC_UPLOAD_WORD ?? '',
  /** Followed by "@" and the day, it opens the debug page from a search box. Empty: nothing does. */
  debugWord: process.env.EXPO_PUBLIC_DEBUG_WORD ?? '',
  wechatAppId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? '',
  /** "union id,name" of the WeChat account that logs in where there is no WeChat, as in browsers. */
  wechatIdentity: process.env.EXPO_PUBLIC_WECHAT_IDENTITY ?? '',
  /** This app's key for the carriers' login: each system has its own. */
  onePassKeys: {
    android: process.env.EXPO_PUBLIC_ONE_PASS_KEY_ANDROID ?? '',
    ios: process.env.EXPO_PUBLIC_ONE_PASS_KEY_IOS ?? '',
  },
  miniPrograms: {
    '1001': miniProgram(process.env.EXPO_PUBLIC_MINI_PROGRAM_1001),
    '1002': miniProgram(process.env.EXPO_PUBLIC_MINI_PROGRAM_1002),
  },
} as const;

/** Written as "app id,origin id". */
function miniProgram(text = '') {
  const [app_id = '', origin_id = ''] = text.split(',');
  return { app_id, origin_id };
}

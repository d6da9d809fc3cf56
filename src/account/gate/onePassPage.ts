/*
 * Turns the mode, the close option and the carrier's name into one settings object for the one-key
 * page. Nearly all differences come down to two flags: dialog or full screen, and the taller
 * dialog of the test group. The platform decides the names of the close pictures.
 */
import { legalPageUrl } from '#/core/addresses/contentUrl';
import { HEIGHT, HEIGHT_STATUSBAR, IS_ANDROID, IS_IOS } from '#/core/device/layout';
import { globals } from '#/core/settings/globals';

export type AuthPageMode = 'full' | 'dialog';

type Options = { mode: AuthPageMode; showClose: boolean; carrier: string };

/**
 * The one-key page as the phone draws it, over the whole screen or as a dialog at its foot. Pictures are
 * named as the native projects hold them.
 */
export function onePassPage({ mode, showClose, carrier }: Options) {
  const isDialog = mode === 'dialog';
  // The tall variant needs all three: dialog mode, Android and a "b" in `AB_TEST`. It changes
  // height, background and slogan together.
  const isTall = isDialog && IS_ANDROID && globals.AB_TEST.includes('b');
  const dialogHeight = isTall ? 425 : 366;
  // With a `HEIGHT` of 800 and a status bar of 24, the lower dialog leaves 800 + 24 - 366 = 458
  // above it, the tall one 399.
  const spaceAbove = Math.round(HEIGHT + HEIGHT_STATUSBAR - dialogHeight);
  const fullCloseImage = IS_IOS ? 'close' : 'go_back';
  const dialogCloseImage = IS_IOS ? 'onepass_close' : 'close';

  // On a screen shorter than the dialog the delta stops at 0. `showClose` goes in negated twice,
  // so the two settings must change together.
  return {
    dialogHeight,
    dialogHeightDelta: isDialog ? Math.max(0, spaceAbove) : 0,
    dialogPageBackgroundPath: isTall ? 'login_dialog_b' : undefined,

    navHidden: true,
    navTitle: '',
    hideNavBackItem: !showClose,
    closeAuthPageReturnBack: !showClose,
    navBackImage: isDialog ? dialogCloseImage : fullCloseImage,
    backAlignRight: isDialog,

    logoHidden: isDialog,
    logoImage: 'login_header',
    numberBackgroundHidden: isDialog,
    sloganText: isTall ? `${carrier}提供认证服务` : `认证服务由${carrier}提供`,

    logBtnText: isDialog ? '立即登录' : '',
    logBtnBackgroundPath: 'login_btn_high',
    logBtnBackgroundPaths: ['login_btn_high', 'login_btn_normal', 'login_btn_normal'],
    switchAccHidden: true,
    showOthers: true,
    othersText: '其他登录方式',

    privacyBefore: '我已阅读并同意',
    privacyAgreements: [
      { name: '《Orvane留学用户服务协议》', url: legalPageUrl('agreement') },
      { name: '《隐私政策》', url: legalPageUrl('privacy') },
    ],
    privacyEnd: '',
    carrierAgreementMarks: ['《', '》'],
    privacyState: IS_IOS,
    checkBoxImages: ['logo_normal', 'logo_chosen'],

    privacyAlertIsNeedShow: true,
    privacyAlertIsNeedAutoLogin: true,
    privacyAlertButtonImage: 'login_dialog_sure',
    privacyAlertCloseImage: 'close',
  };
}

/*
 * Turns what happens to a home pop-up into one analytics event, without waiting for it to be sent.
 * The built-in login ad has its own texts and button; the others are told apart by kind.
 */
import { ClickTypes, EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { globals } from '#/core/settings/globals';
import type { ShownPopup } from './popupAd';

const PRE_LOGIN = {
  shown: '预登录弹窗展示',
  opened: '预登录弹窗点击跳转',
  closed: '预登录弹窗关闭',
};

const BUTTONS = { opened: ClickTypes.OpenPopAd, closed: ClickTypes.ClosePopAd };

/** Of an ordinary pop-up only the taps are recorded. */
export function recordPopup(popup: ShownPopup, event: keyof typeof PRE_LOGIN): void {
  const { id, isPreLogin, isUpdate, isGift } = popup;
  // Past this line 'shown' can only mean the login ad. Closing a gift, for example, gives a button
  // event with `ClosePopAd` and '礼包弹窗'.
  if (event === 'shown' && !isPreLogin) return;
  void sendAnylysisData({
    type: event === 'shown' ? EventTypes.ResultEvent : EventTypes.ButtonEvent,
    page: PageNames.Home,
    button_id: isPreLogin || event === 'shown' ? ClickTypes.PreLoginPopup : BUTTONS[event],
    related_id: id,
    module_name: isPreLogin
      ? PRE_LOGIN[event]
      : isUpdate
        ? 'App升级提醒'
        : isGift
          ? '礼包弹窗'
          : '弹窗广告',
    abtest: globals.AB_TEST,
  });
}

import type { UserInfo } from '#/account/types';
import { isPopupMockOldUser } from '#/api/catalogue/testScenarios';
import { parseServerTime } from '#/core/time/serverTime';
import type { WenjuanActivityRecord } from './activityRecord';

/** How far a student has come with the questionnaire, as the server counts it. */
export type CustomFormState = {
  form_id?: number | null;
  is_submitted?: boolean | null;
  exposure_count?: number | null;
  last_close_at?: string | null;
};

const DAY = 24 * 3_600_000;

export const isLongRegistered = (user: UserInfo | null, now: number) =>
  isPopupMockOldUser() || now >= parseServerTime(user?.creat_at ?? '') + 14 * DAY;

/** In doubt nobody is asked again. */
export const isSubmitted = (form: CustomFormState | null) => form?.is_submitted !== false;

type Situation = {
  user: UserInfo | null;
  form: CustomFormState | null;
  activity: WenjuanActivityRecord;
  now: number;
};

/** Why a student isn't asked, as it is recorded; empty when they are. */
export function popupBlockReason({ user, form, activity, now }: Situation): string {
  if (!user?.id_guest || !isLongRegistered(user, now)) return '注册没满14天不打开';
  if (isSubmitted(form)) return '表单已提交过弹窗不打开';
  if ((form?.exposure_count ?? 0) >= 2) return '弹窗的曝光已大于最大曝光不打开';
  if (now < parseServerTime(form?.last_close_at ?? '') + 7 * DAY) {
    return '弹窗点击关闭后，7天不再触发';
  }
  const isActive = activity.openDays.length >= 1 && activity.detailViews.length >= 5;
  return isActive ? '' : '学校/专业/案例详情页在近14天浏览总次数≧5次不满足';
}

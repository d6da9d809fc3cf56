import { isSet } from '#/core/values/isSet';
import type { UserStore } from './UserStore';

type Flag = boolean | number;

/** Today's sign-in for points. The answer also says how the student presents themselves to consultants. */
export type SignAnswer = {
  user?: {
    is_sign?: Flag | null;
    /** The balance. */
    value?: number | null;
    show_tips?: Flag | null;
    today_integral?: number | null;
    message?: string | null;
    forward_degrees?: string | null;
    forward_country?: string | null;
    user_role?: string | null;
    degrees?: string | null;
    buniv_name?: string | null;
    bmajor_name?: string | null;
  } | null;
  need_notice?: number | null;
};

/** The store's fields for an answer. An empty one stands for a guest. */
export const signState = ({ user, need_notice }: SignAnswer) =>
  ({
    is_sign: isSet(user?.is_sign),
    integral: Number(user?.value ?? 0),
    isIntegralKnown: user?.value != null,
    show_tips: isSet(user?.show_tips),
    today_integral: Number(user?.today_integral ?? 0),
    today_tips: user?.message ?? '',
    oldUserNeverCalled: Number(need_notice) === 1,
    forward_degrees: user?.forward_degrees ?? '',
    forward_country: user?.forward_country ?? '',
    user_role: user?.user_role ?? '',
    degrees: user?.degrees ?? '',
    buniv_name: user?.buniv_name ?? '',
    bmajor_name: user?.bmajor_name ?? '',
  }) satisfies Partial<UserStore>;

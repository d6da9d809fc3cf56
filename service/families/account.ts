/*
 * Handles signing in, binding a WeChat account, resetting a password and reading or changing a
 * profile. A phone number, reduced to its bare form by `numberOf`, is the key to a student, and
 * `enter` turns it into that student's `info`, registering the number if need be. Handlers wrapped
 * in `forUser` work on the student they are given, the others on the request's fields alone.
 * Failures are returned as `Refusal` values, not thrown. Updates change the stored `info` in
 * place, so later answers show them.
 */
import { keepFile } from '../content/files.ts';
import { type Call, type Family, type Fields, forUser, Refusal } from '../family.ts';
import { contentUrl } from '../hosts.ts';
import { pointsOf, SIGN_IN_POINTS } from '../students/points.ts';
import { deregister, findUser, randomAvatar, register } from '../students/users.ts';

const SMS_CODE = '123456';

/** Whose phone the carrier vouches for when a login brings no number. */
const CARRIER_NUMBER = '13900000000';

/** Which number each WeChat account is bound to. */
const wechatNumbers = new Map<unknown, string>();

/** "86-138…" or the number alone. */
const numberOf = (mobile: unknown) => String(mobile ?? '').replace(/^.*-|\s/g, '');

/** An unknown number becomes an account, which is told once that it is new. */
const enter = (mobile: string) =>
  findUser(mobile)?.info ?? { ...register(mobile).info, new_user: 1, regform_show: 1 };

function signIn({ fields }: Call) {
  const mobile = numberOf(fields.mobile);
  // The mere presence of the field picks this branch, even when it is empty. Only the branch for
  // codes can create an account.
  if ('password' in fields) {
    const known = findUser(mobile);
    // An account without a password must be ruled out first, or a field that is present but
    // undefined would equal it.
    const isRight = known?.password !== undefined && known.password === fields.password;
    return isRight ? known.info : new Refusal('手机号或密码错误');
  }
  return isProved(mobile, fields) ? enter(mobile) : new Refusal('验证码错误');
}

const isProved = (mobile: string, { captcha }: Fields) =>
  /^\d+$/.test(mobile) && captcha === SMS_CODE;

/**
 * The list is split at blanks, so a reason may not contain one. The ids are positions counted from
 * 1: a reason put in the middle renumbers those after it.
 */
const REASONS =
  '有其他常用账号 没有我想申请的地区 不需要留学了 已经签约了其他留学机构 不想接受营销信息 隐私考虑 其他原因';

export const account: Family = {
  'v1/user/captcha/send': ({ fields }) =>
    numberOf(fields.mobile) ? {} : new Refusal('请输入手机号'),

  'v1/user/signin': signIn,
  'v1/user/onekeylogin': () => enter(CARRIER_NUMBER),
  'v1/user/verifyphonelogin': ({ fields }) => enter(numberOf(fields.mobile)),

  'v1/user/wxlogin': ({ fields: { unionid } }) => {
    const user = findUser(wechatNumbers.get(unionid) ?? '');
    return user ? { ...user.info, bindstatus: 1 } : { bindstatus: 0 };
  },
  'v1/user/wxbind': ({ fields }) => {
    const mobile = numberOf(fields.mobile);
    if (!isProved(mobile, fields)) return new Refusal('验证码错误');
    // `enter` has to run first, because it registers an unknown number. For a new account it
    // returns a copy with the flags for newcomers, so `wechat` is set twice: on the stored user
    // and in the answer.
    const info = enter(mobile);
    wechatNumbers.set(fields.unionid, mobile);
    const user = findUser(mobile);
    if (user) user.info.wechat = 1;
    return { ...info, wechat: 1, bindstatus: 1 };
  },

  'v1/user/resetpassword': ({ fields }) => {
    const mobile = numberOf(fields.mobile);
    const user = findUser(mobile);
    if (!user) return new Refusal('该手机号尚未注册');
    if (!isProved(mobile, fields)) return new Refusal('验证码错误');
    user.password = String(fields.password);
    return {};
  },

  'v1/user/getDereReasonList': () =>
    REASONS.split(' ').map((name, index) => ({ id: index + 1, name })),
  'v1/user/deregister': forUser(({ user }) => {
    if (user.info.isign) return new Refusal('您当前为签约状态，请联系客服提交申请');
    deregister(user);
    return {};
  }),

  'v1/user/profile/show': forUser(({ user }) => user.info),
  'v1/user/profile/update': forUser(({ user, fields: { avatar, nicker } }) => {
    if (avatar instanceof File) user.info.avatar = contentUrl(keepFile(avatar));
    if (typeof nicker === 'string') user.info.nicker = nicker;
    return user.info;
  }),
  'v1/user/profilephotos/random': forUser(({ user }) => {
    user.info.avatar = randomAvatar();
    return { img_url: user.info.avatar };
  }),
  'v1/user/birth': forUser(({ user, fields }) => {
    user.info.birth = String(fields.birth);
    return { birth: user.info.birth };
  }),

  'sign/detail': forUser(({ user }) => {
    const { balance, today, signedToday } = pointsOf(user);
    const { degrees, forward_degrees, preference_format } = user.info;
    return {
      user: {
        is_sign: signedToday,
        value: balance,
        message: `今日签到可领${SIGN_IN_POINTS}积分`,
        show_tips: !signedToday,
        today_integral: today,
        degrees,
        forward_degrees,
        forward_country: preference_format?.data.intention_area_title ?? '',
        user_role: '学生',
        buniv_name: preference_format?.data.college_name ?? '',
        bmajor_name: preference_format?.data.major_name ?? '',
      },
      need_notice: 0,
    };
  }),
};

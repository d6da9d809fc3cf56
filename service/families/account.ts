import { type Family, forUser, Refusal } from '../family.ts';
import { keepFile } from '../files.ts';
import { contentUrl } from '../hosts.ts';
import { findUser, perUser, register } from '../users.ts';

const SMS_CODE = '123456';

const pointsOf = perUser(() => ({ balance: 120, today: 0, signedToday: false }));

/** "86-138…" or the number alone. */
const numberOf = (mobile: unknown) => String(mobile ?? '').replace(/^.*-|\s/g, '');

export const account: Family = {
  'v1/user/captcha/send': ({ fields }) =>
    numberOf(fields.mobile) ? {} : new Refusal('请输入手机号'),

  'v1/user/signin': ({ fields }) => {
    const mobile = numberOf(fields.mobile);
    const known = findUser(mobile);
    if ('password' in fields) {
      const isRight = known?.password !== undefined && known.password === fields.password;
      return isRight ? known.info : new Refusal('手机号或密码错误');
    }
    if (!/^\d+$/.test(mobile) || fields.captcha !== SMS_CODE) return new Refusal('验证码错误');
    return known?.info ?? { ...register(mobile).info, new_user: 1, regform_show: 1 };
  },

  'v1/user/profile/show': forUser(({ user }) => user.info),

  'v1/user/profile/update': forUser(({ user, fields: { avatar, nicker } }) => {
    if (avatar instanceof File) user.info.avatar = contentUrl(keepFile(avatar));
    if (typeof nicker === 'string') user.info.nicker = nicker;
    return user.info;
  }),

  'sign/detail': forUser(({ user }) => {
    const { balance, today, signedToday } = pointsOf(user);
    const { degrees, forward_degrees, preference_format } = user.info;
    return {
      user: {
        is_sign: signedToday,
        value: balance,
        message: '今日签到可领5积分',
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

/** What follows an event of the one-key page. */
export type OnePassStep = {
  /** The login is over: its subscriptions and its lock are let go. */
  ends?: true;
  /** The lock alone is let go. The page stays and goes on telling. */
  freesLock?: true;
  /** The carrier's kit starts anew with the next login. */
  restartsKit?: true;
  /** From here on the student is told why one-key login fails. */
  isShown?: true;
  toast?: string;
  hidesLoading?: true;
  /** Milliseconds until the page closes. */
  closesAfter?: number;
  next?: 'signIn' | 'phoneLogin';
};

const SUCCESS = '600000';
const PAGE_SHOWN = '600001';
const CLOSED_BY_STUDENT = '700000';
const SWITCHED = '一键登录失败，已切换验证码登录';

const RESULTS = new Map<string, OnePassStep>([
  ['guide_weixin', { ends: true, closesAfter: 0 }],
  ['guide_phone', { ends: true, closesAfter: 0, next: 'phoneLogin' }],
  [SUCCESS, { freesLock: true, next: 'signIn' }],
  [PAGE_SHOWN, { isShown: true }],
  ['600002', { ends: true, hidesLoading: true, closesAfter: 100, next: 'phoneLogin' }],
  [CLOSED_BY_STUDENT, { ends: true }],
]);

const FAILURES = new Map([
  ['600008', '请开启移动网络，再使用一键登录'],
  ['600015', '请求超时，已切换验证码登录'],
]);

/** After a result of the page. What the student does on it, such as ticking a box, has codes of its own. */
export function afterResult(code: string): OnePassStep {
  const isOwnAction = code.startsWith('7000');
  return (
    RESULTS.get(code) ??
    (isOwnAction ? {} : { ends: true, toast: SWITCHED, closesAfter: 600, next: 'phoneLogin' })
  );
}

/** After a failure. Who didn't choose one-key login and never saw its page is not told of it. */
export function afterFailure(code: string, isClick: boolean): OnePassStep {
  const end = { ends: true, restartsKit: true } as const;
  if ([SUCCESS, PAGE_SHOWN, CLOSED_BY_STUDENT].includes(code)) return end;
  return {
    ...end,
    ...(isClick && { toast: FAILURES.get(code) ?? SWITCHED }),
    hidesLoading: true,
    closesAfter: 100,
    next: 'phoneLogin',
  };
}

import type { Route } from '#/core/state/activeRoute';
import type { MissionRecord } from './MissionRecord';

/** The detail page that reported a visit, and what the phone pop-up says of it. */
export type MissionPage = {
  type?: 'univ' | 'major' | 'case';
  /** As the route has it. */
  id?: number | string;
  schoolName?: string;
  schoolLogo?: string;
  majorName?: string;
  caseCollegeName?: string;
};

/** Whom the server's rules "4" and "5" admit. A flag speaks against the student only when it is false. */
export type RuleVerdict = Partial<Record<string, unknown>>;

const PAGES = {
  univ: ['univ', 'newuniv'],
  major: ['major', 'newmajor'],
  case: ['case', 'newcase'],
};

const OBJECTIONS = {
  newer_user: '非新用户（注册>3天）',
  promotion_user: '非投放用户',
  unmarket_user: '手机号已转潜客',
  unappointment_user: '已生成预约单',
};

/** A hit exactly at the edge still counts. */
export const recentHits = ({ timeLine, range }: MissionRecord, now: number) =>
  timeLine.filter((time) => time >= now - range);

export const lasts = (since: number | null, duration: number, now: number) =>
  since !== null && since + duration > now;

export const hasRemoteRule = ({ work_object }: MissionRecord) =>
  work_object === 4 || work_object === 5;

// Why a phone mission doesn't show. Empty: nothing speaks against it.

export function startBlockReason({ status, finishTime, rate }: MissionRecord, now: number): string {
  if (status === 0) return '任务未启用';
  return lasts(finishTime, rate, now) ? '任务冷却中' : '';
}

export function ruleBlockReason(mission: MissionRecord, verdict: RuleVerdict): string {
  const { work_object } = mission;
  if (!hasRemoteRule(mission) || verdict[work_object]) return '';
  const objections = Object.entries(OBJECTIONS)
    .filter(([flag]) => verdict[flag] === false)
    .map(([, text]) => text);
  const reason = `${work_object === 4 ? '轻度' : '重度'}任务规则未命中`;
  return objections.length > 0 ? `${reason}：${objections.join('、')}` : reason;
}

export function pageBlockReason({ type, id }: MissionPage, route: Route | undefined): string {
  if (!type || !id) return '页面信息缺失';
  if (!route || !PAGES[type]?.includes(route.name)) return '当前页面不匹配';
  return String(route.params?.id) === String(id) ? '' : '当前详情ID不匹配';
}

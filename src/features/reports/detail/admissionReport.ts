/*
 * Types the answer that describes one admission report and turns it into what other code shows or
 * sends: lists of x and y points, the first chat message and the parameters for sharing. Nearly
 * every part of the answer may be missing, so the functions put an empty list or an empty text in
 * its place. They work from their arguments alone, except that the share link reads its prefix at
 * each call.
 */
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import type { CaseRecord } from '#/cards/records';
import { ShareChannel, type ShareParams } from '#/navigation/share/ShareParams';

/**
 * Figures are handed on as they come, so '85' stays a string, and code that calculates with one
 * has to convert it first.
 */
export type Figure = number | string | null | undefined;
type Shares = { data?: readonly { name: string; percent?: Figure }[] | null } | null;
type Bars = { data?: readonly { axis_X: string; axis_Y?: Figure }[] | null } | null;

export type ReportProgramme = { id: Id; major_cname?: string | null; major_ename?: string | null };

export type AdmissionReport = {
  title?: string | null;
  country_class?: string | null;
  subtitle?: string | null;
  applyschool?: string | null;
  univ_pic?: string | null;
  pass_rate?: Figure;
  pass_count?: Figure;
  fail_count?: Figure;
  /** Of those who were admitted: their majors, their types of school, their grades. */
  major_counts?: Shares;
  bacher_distribute?: Shares;
  bacher_gpa?: Shares;
  /** By type of school. */
  bacher_passrate?: Bars;
  bacher_avggpa?: readonly Bars[] | null;
  major_list?: { title?: string | null; list?: readonly ReportProgramme[] | null } | null;
  list_case?: readonly CaseRecord[] | null;
};

export type Point = { x: string; y: Figure };

/**
 * The two kinds of source name their fields differently, and from here on both are `x` and `y`. A
 * missing source and null `data` both give an empty list.
 */
const sharePoints = (source?: Shares): Point[] =>
  (source?.data ?? []).map(({ name, percent }) => ({ x: name, y: percent }));
const barPoints = (source?: Bars): Point[] =>
  (source?.data ?? []).map(({ axis_X, axis_Y }) => ({ x: axis_X, y: axis_Y }));

/**
 * `reverse` works in place, but on the new array that `map` has just built, so the report keeps
 * its own order: A, B in the answer comes out as B, A. Of the averages only the first set is read.
 */
export const pointLists = (report: AdmissionReport) => ({
  majorReport: sharePoints(report.major_counts),
  schoolType: sharePoints(report.bacher_distribute),
  schoolSuccessRate: barPoints(report.bacher_passrate),
  averageGrade: barPoints(report.bacher_avggpa?.[0]),
  gradeDistribution: sharePoints(report.bacher_gpa).reverse(),
});

/** What the chat says first for the student. */
export const greeting = ({ title }: AdmissionReport) =>
  title
    ? `你好，我对${title.replace('录取报告', '')}的录取报告很感兴趣，想咨询更多申请相关的问题`
    : '';

/**
 * The link and the poster share one address. The poster's texts travel as a single JSON string, so
 * whatever is added to them must survive `JSON.stringify`.
 */
export function shareParams(id: Id, report: AdmissionReport): ShareParams {
  const { poster, wechat, moments, weibo, qq, copyLink } = ShareChannel;
  const title = report.title ?? '';
  const logo = report.univ_pic ?? '';
  const link = `${ShareUrlPrefix()}/report/${id}`;
  return {
    shareTitle: `点击查看${title}`,
    shareText: title,
    shareIcon: logo,
    shareLink: link,
    shareWXMinPath: `/pages/report/detail?id=${id}&from=app`,
    shareTypeArr: [poster, wechat, moments, weibo, qq, copyLink],
    sharePosterId: 1,
    sharePosterLink: link,
    sharePosterNeedLogin: false,
    sharePosterTypeArr: [qq, weibo, wechat, moments],
    sharePosterParams: JSON.stringify({
      text1: report.applyschool ?? '',
      text2: report.subtitle ?? '',
      text3: `申请成功案例数: ${report.pass_count ?? ''}`,
      text4: `申请失败案例数: ${report.fail_count ?? ''}`,
      text5: `平均申请成功率: ${report.pass_rate ?? ''}%`,
      logo,
    }),
  };
}

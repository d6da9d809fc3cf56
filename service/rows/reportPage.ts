import { CASES } from '../data/cases.ts';
import { dice } from '../data/dice.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import type { AdmissionReport } from '../data/reports.ts';
import type { User } from '../students/users.ts';
import { caseRecord } from './caseRecord.ts';
import { reportSummary } from './reportSummary.ts';

const SCHOOL_TYPES = ['985院校', '211院校', '普通本科', '海外本科'];
/** Lowest first. */
const GRADES = ['80以下', '80-85', '85-90', '90以上'];

/** A report in the library. */
export function reportRow(report: AdmissionReport) {
  const { university } = report.programme;
  const { report_id, title, sample_count, pass_rate } = reportSummary(report);
  return {
    report_id,
    title: `${title}录取报告`,
    univ_ename: university.ename,
    pic: university.logo,
    news_count: sample_count,
    pass_rate: sample_count ? String(pass_rate) : '',
    applycountry: university.region.name,
    city: university.city,
  };
}

/** Who was admitted, in percent. */
function reportFigures(report: AdmissionReport) {
  const { direction, average } = report.programme;
  const { between } = dice(`figures of report ${report.id}`);
  const { pass_rate } = reportSummary(report);
  const known = <Row>(data: Row[]) => ({ data: report.applied ? data : [] });

  const shares = (names: string[], usual: number[]) => {
    const weights = names.map((_, index) => (usual[index] ?? 4) + between(0, 8));
    const sum = weights.reduce((all, weight) => all + weight);
    return known(
      names.map((name, index) => ({
        name,
        percent: (((weights[index] ?? 0) * 100) / sum).toFixed(1),
      })),
    );
  };
  const byType = (values: number[]) =>
    known(
      SCHOOL_TYPES.map((axis_X, index) => ({
        axis_X,
        axis_Y: Math.min(96, values[index] ?? 0).toFixed(1),
      })),
    );

  return {
    major_counts: shares([...direction.studyClass.homeMajors, '其他'], [40, 22, 12, 8]),
    bacher_distribute: shares(SCHOOL_TYPES, [38, 28, 14, 8]),
    bacher_gpa: shares(GRADES, average >= 85 ? [1, 10, 45, 28] : [12, 40, 28, 6]),
    bacher_passrate: byType([1.3, 1, 0.6, 1.1].map((factor) => pass_rate * factor)),
    bacher_avggpa: [byType([-1, 1, 4, 0].map((more) => average + more + between(0, 9) / 10))],
  };
}

/** A report's own page. Report 2 stands for the short ones: five programmes and no case. */
export function reportPage(report: AdmissionReport, user?: User) {
  const { programme } = report;
  const { university, direction } = programme;
  const { pic, ...row } = reportRow(report);
  const { sample_count, pass_count, fail_count } = reportSummary(report);
  const isShort = report.id === 2;
  const others = PROGRAMMES.filter((one) => one.university === university && one !== programme);
  const isOwn = (one: (typeof CASES)[number]) => Number(one.programme === programme);
  const cases = CASES.filter((one) => one.programme.university === university)
    .sort((one, other) => isOwn(other) - isOwn(one))
    .slice(0, isShort ? 0 : 4);
  return {
    ...row,
    ...reportFigures(report),
    country_class: `${university.region.name} · ${direction.studyClass.name}`,
    subtitle: `${direction.name}方向`,
    applyschool: university.name,
    univ_pic: pic,
    sample_count: String(sample_count),
    pass_count: String(pass_count),
    fail_count: String(fail_count),
    major_list: {
      title: `${university.name}相关专业`,
      list: [programme, ...others]
        .slice(0, isShort ? 5 : undefined)
        .map(({ id, cname, ename }) => ({ id, major_cname: cname, major_ename: ename })),
    },
    list_case: cases.map((one) => caseRecord(one, user)),
  };
}

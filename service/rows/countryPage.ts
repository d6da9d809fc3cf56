/*
 * Assembles the whole page of one region from the data tables. countryPage() first narrows
 * universities, programmes, cases, articles and reports to the region, then counts admission cases
 * to decide what is shown and in which order. The totals count all that belongs to the region,
 * while the lists built from the same arrays stop at SHOWN rows. A university, programme or class
 * without a case in the region doesn't appear in its list.
 */
import { ARTICLES } from '../data/articles.ts';
import { CASES } from '../data/cases.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import type { Region } from '../data/regions.ts';
import { REPORTS } from '../data/reports.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { contentUrl } from '../hosts.ts';
import { caseRecord } from './caseRecord.ts';
import { informationRow } from './informationRow.ts';
import { reportSummary } from './reportSummary.ts';

/** The regions that have a page, with their English names. */
export const COUNTRY_NAMES: Record<number, string> = {
  7: 'United Kingdom',
  9: 'Australia',
  10: 'Singapore',
  11: 'Hong Kong, China',
  12: 'United States',
};

/**
 * The third text is split at its spaces, one child for each part, so a space may stand only
 * between two tasks and not within one.
 */
const FLOW = [
  ['背景评估', '咨询顾问', '了解成绩、经历与职业打算 分析优势和需要补足的地方'],
  ['选校定校', '规划老师', '按冲刺、主申、保底搭配学校 确定每个项目的递交批次'],
  ['文书准备', '文书老师', '深度访谈，梳理个人经历 写作并修改个人陈述、简历和推荐信'],
  ['递交申请', '申请老师', '填写网申并与你逐项核对 跟进进度，安排模拟面试'],
  ['签证入学', '后期老师', '换取无条件录取 办理签证和住宿，行前指导'],
].map(([step, acl_name, texts = '']) => ({ step, acl_name, children: texts.split(' ') }));

/** So many of each kind stand on the page. */
const SHOWN = 9;

/** Those with the most offers. */
const sought = <Row extends { total: number }>(rows: Row[]) =>
  rows
    .filter(({ total }) => total > 0)
    .sort((one, other) => other.total - one.total)
    .slice(0, SHOWN);

/**
 * Regions are compared by identity, so the caller must pass the very object that the universities
 * refer to; an equal copy would give an empty page.
 */
export function countryPage(region: Region) {
  const { id, name, living, tuition, yuan, months } = region;
  // The parameter is optional because an article may have no programme. Such an article yields
  // undefined, which equals no region, and is left out.
  const isHere = (programme?: Programme) => programme?.university.region === region;
  const universities = UNIVERSITIES.filter((one) => one.region === region);
  const programmes = PROGRAMMES.filter(isHere);
  const cases = CASES.filter(({ programme }) => isHere(programme));
  const articles = ARTICLES.filter(({ programme, video }) => isHere(programme) && !video);
  const reports = REPORTS.filter(({ programme }) => isHere(programme));
  // Counts the region's cases whose programme passes the test. It runs through all of them on each
  // call, once for every university and programme listed below.
  const offers = (isTo: (programme: Programme) => boolean) =>
    cases.filter(({ programme }) => isTo(programme)).length;
  // The count itself serves as the condition: 0 drops the class. This keeps the lists of majors
  // and offers below from standing empty under a heading.
  const classes = STUDY_CLASSES.slice(0, 6).filter((studyClass) =>
    offers(({ direction }) => direction.studyClass === studyClass),
  );

  // The lettering's width follows the name: two characters, and two more for 留学, make 400x100. The
  // yearly cost in the text is tuition plus living, turned into yuan and then into 万: (25,000 +
  // 15,000) * 9 gives 36. A university shows its U.S.News rank if that isn't 0, otherwise its QS
  // rank.
  return {
    header_bg: contentUrl(`dusk/1125x800/${name}.png`),
    header_name: contentUrl(`lettering/${(name.length + 2) * 100}x100/留学${name}.png`),
    cname: name,
    ename: COUNTRY_NAMES[id],
    pic: contentUrl(`campus/1005x567/${name} 风光.png`),
    route_m: `country/${id}`,
    totaluniv: universities.length,
    totalmajor: programmes.length,
    totalnews: cases.length,
    totalarticle: articles.length,
    totalreport: reports.length,
    reason: `${name}有${universities.filter(({ qs }) => qs <= 100).length}所大学进入QS世界前一百名，学位在国内外都受到广泛认可。授课型硕士最短${Math.min(...months)}个月即可完成，学费和生活费合计每年约${Math.round(((tuition + living) * yuan) / 10_000)}万元。\n课程安排紧凑，重视讨论、写作和小组项目，多数学校有面向国际学生的就业辅导。毕业后可以申请留在当地工作，也可以回国参加面向留学生的校园招聘。\n申请以本科成绩为主，语言成绩大多可以后补，适合希望尽早确定去向的同学。`,
    univs: sought(
      universities.map((one) => ({
        id: one.id,
        univ_logo: one.logo,
        univ_name: one.name,
        univ_ename: one.ename,
        total: offers(({ university }) => university === one),
        ...(one.usNews
          ? { sort_lib_name: 'U.S.News排名', sort: one.usNews }
          : { sort_lib_name: 'QS排名', sort: one.qs }),
      })),
    ),
    majors: classes.map((studyClass) => ({
      id: studyClass.id,
      name_class: studyClass.name,
      list: sought(
        programmes
          .filter(({ direction }) => direction.studyClass === studyClass)
          .map((one) => ({
            major_id: one.id,
            univ_logo: one.university.logo,
            univ_name: one.university.name,
            major_cname: one.cname,
            major_ename: one.ename,
            total: offers((programme) => programme === one),
          })),
      ),
    })),
    offers: classes.map((studyClass) => ({
      id_class: studyClass.id,
      name_class: studyClass.name,
      list: cases
        .filter(({ programme }) => programme.direction.studyClass === studyClass)
        .slice(0, SHOWN)
        .map((one) => ({ ...caseRecord(one), univ_logo: one.programme.university.logo })),
    })),
    reports: reports
      .filter((one) => one.id === one.programme.university.id)
      .slice(0, SHOWN)
      .map((one) => ({
        report_id: one.id,
        univ_logo: one.programme.university.logo,
        title: `${reportSummary(one).title}录取报告`,
        univ_ename: one.programme.university.ename,
      })),
    articles: articles.slice(0, SHOWN).map(informationRow),
    flow: FLOW,
  };
}

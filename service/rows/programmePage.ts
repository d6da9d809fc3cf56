import { daysAgo } from '../data/calendar.ts';
import { coursesOf, PATHWAYS } from '../data/courses.ts';
import { isQuantitative, needsPortfolio } from '../data/directions.ts';
import { photosOf } from '../data/photos.ts';
import { positionsFor } from '../data/positions.ts';
import { BARE_PROGRAMME, keepsList, type Programme } from '../data/programmes.ts';
import { UPDATE_FIELDS, updatesOf } from '../data/programmeUpdates.ts';
import { boardOf } from '../data/ranks.ts';
import { REPORTS } from '../data/reports.ts';
import { topBoardPlace } from '../find/topBoard.ts';
import { contentUrl, PORTS } from '../hosts.ts';
import { beijingTime } from './beijingTime.ts';
import { durationText } from './durationText.ts';
import { feeText } from './feeText.ts';
import { intakeRows } from './intakeRows.ts';
import { languageRows } from './languageRows.ts';
import { marksText } from './marksText.ts';
import { advisersOf, analysisOf, interviewsOf, interviewText } from './programmeAdvice.ts';
import { reportSummary } from './reportSummary.ts';
import { ukAdmissionsOf, ukBoardPlace } from './ukAdmissions.ts';
import { mediaItem, mediaTypes } from './universityPage.ts';

/** "18个月" as its figure and its unit. */
const amountOf = (text: string) => {
  const [, value = '', unit = ''] = /^([\d.]+)(.*)$/.exec(text) ?? [];
  return { value, unit };
};

const dayOf = (time: number) => beijingTime(time).slice(0, 10);

const overviewOf = ({ direction, months }: Programme) =>
  `<p>项目为期${durationText(months)}，先用核心课程打下${direction.name}的基础，再按兴趣选择分支与选修课程，最后完成毕业项目。</p>`;

/** What both of a programme's records begin with. */
function headOf(programme: Programme) {
  const { id, university, direction } = programme;
  return {
    base: {
      id,
      country_id: university.region.id,
      major_cname: programme.cname,
      major_ename: programme.ename,
      major_detail_id: direction.id,
      major_detail_name: direction.name,
      cname_cate: direction.studyClass.name,
      school_name: programme.school,
      city: university.city,
      univ_logo: university.logo,
      major_url: `http://localhost:${PORTS.outside}/university/${university.abbr}`,
      course_description: coursesOf(programme).length > 0 ? overviewOf(programme) : '',
    },
    school: {
      id: university.id,
      univ_name: university.name,
      imageurl: university.logo,
      qs: university.qs,
      qsid: boardOf('QS')?.id,
      usnews: university.usNews,
      usnewsid: boardOf('U.S.News')?.id,
      times: university.times,
      timesid: boardOf('Times')?.id,
    },
    univ_name: university.name,
    country_name: university.region.name,
    edu_years: amountOf(durationText(programme.months)),
    edu_fee: amountOf(feeText(programme)),
    in_month: { value: programme.startsInSpring ? '1、9' : '9', unit: '月' },
  };
}

function historyOf(programme: Programme) {
  const updates = updatesOf(programme);
  const fields = [...new Set(updates.map(({ field }) => field))];
  return {
    record_list: updates.map(({ field, at, text, before }) => ({
      icon: contentUrl(`orv-app/major/update-${field}.png`),
      check_time: dayOf(at),
      field_id: field,
      old_value: before ?? '',
      new_value: text,
      content_asign: `${UPDATE_FIELDS[field]}有更新`,
      content_format: text,
    })),
    statistics: [0, ...fields].map((field_id) => ({
      label: UPDATE_FIELDS[field_id] ?? '全部',
      field_id,
    })),
    count_year: updates.filter(({ at }) => at > daysAgo(365)).length,
    newst_date: updates[0] ? dayOf(updates[0].at) : null,
  };
}

function tracksOf({ direction }: Programme) {
  const more = [
    { cname: `国际${direction.name}方向`, ename: `International ${direction.ename}` },
    { cname: '公共政策方向', ename: 'Public Policy' },
    { cname: '可持续发展方向', ename: 'Sustainability' },
  ];
  const tracks = [...PATHWAYS, ...more].map(({ cname, ename }) => ({
    cname_track: cname,
    ename_track: ename,
  }));
  return [
    { type_cname: '全日制', type_name: 'Full-time', list: tracks },
    { type_cname: '兼读制', type_name: 'Part-time', list: tracks.slice(0, 2) },
  ];
}

/** What American programmes tell of their kind and of whom they admit. */
export const americanFacts = ({ direction, average }: Programme) => ({
  项目类别: isQuantitative(direction) ? 'STEM项目' : '非STEM',
  平均成绩: (average / 24).toFixed(1),
  平均G: `GRE ${236 + average}`,
});

/** All that a programme's page tells of it. */
export function programmePage(programme: Programme) {
  const head = headOf(programme);
  const { id, university, direction, hasInterview } = programme;
  if (id === BARE_PROGRAMME) return head;

  const { region, qs } = university;
  const isAmerican = region.name === '美国';
  const photos = id === 1 ? photosOf(university).filter((photo) => photo.id % 10 === 0) : [];
  const stills = photosOf(university).filter(({ isFilm }) => !isFilm);
  const jobs = positionsFor(direction.name).map(({ name }) => name);
  const report = REPORTS.find((one) => one.programme === programme);
  const asksForMaths = isQuantitative(direction);
  const limits = `<p>具有正规大学认可的本科学位，均分要求为<strong>${marksText(programme)}</strong>${asksForMaths ? '，需要修读过定量类课程' : ''}。</p><p>需要提交成绩单、个人陈述、简历${needsPortfolio(direction) ? '、作品集' : ''}和两封推荐信；有${direction.name}相关实习经历者优先。</p>`;

  return {
    ...head,
    ...advisersOf(programme),
    ...historyOf(programme),
    base: {
      ...head.base,
      dev_target: `<p>${university.name}${programme.cname}旨在培养既懂理论又能动手解决问题的${direction.name}人才。课程把讲授、案例研讨和小组项目结合在一起，学生将与来自世界各地的同学合作，完成来自真实机构的课题，并在导师指导下独立完成一项研究。毕业生既可以进入业界，也可以继续攻读博士学位。</p>`,
      viewpoint_app: analysisOf(programme),
      officer_talkdesc:
        qs <= 30
          ? `我们寻找的是对${direction.name}有真实好奇心的学生。成绩单告诉我们你能否跟上课程，而个人陈述告诉我们你为什么要来。请不要罗列奖项，选一两件你真正投入过的事，讲清你做了什么、学到了什么，以及这个项目怎样帮助你走到下一步。每一份申请都会由两位老师分别阅读。`
          : '',
      lang_desc: '<p>语言成绩需在入学前两年内取得；本科为全英文授课的申请者可以申请豁免。</p>',
      include_interview_type: interviewText(programme),
      mianshi_desc:
        '<p>通过初审的申请者会收到面试邀请，<span style="text-decoration: underline;">请在一周内完成</span>。</p>',
      track: '学生在第一学期末选定方向，并修读该方向的课程。',
    },
    project: Object.entries({
      ...(isAmerican ? americanFacts(programme) : { 授课形式: '全日制' }),
      小分要求: programme.languages.ielts ? '有' : '无',
    }).map(([name, value]) => ({ name, value })),
    lang: languageRows(programme),
    apptime_v2: intakeRows(programme),
    limit: limits,
    pre_course: isAmerican
      ? `${asksForMaths ? '<p>先修课程：微积分、线性代数、概率统计。</p>' : ''}${limits}`
      : '',
    gpa_explanation: keepsList(programme)
      ? '学校按本科院校所在的名单分档审核，填写院校即可查询。'
      : '',
    track: tracksOf(programme),
    job_report: jobs.length > 0 ? { id } : null,
    appoffer_report: report ? reportSummary(report) : null,
    newest_apply_info: ukAdmissionsOf(programme)[0] ?? null,
    uk_apply_rank: ukBoardPlace(programme),
    apply_rank: topBoardPlace(programme),
    mianshi: hasInterview ? interviewsOf(programme) : [],
    top_video: { types: mediaTypes(photos), list: photos.map(mediaItem) },
    share_imgs: stills.slice(0, 4).map(({ url }) => ({ file_url: url })),
    attach_share: stills[0]?.url ?? '',
    core_competency: `${direction.name}专业知识、数据分析、团队协作`,
    career: jobs.slice(0, 3).join('、'),
    job_title: jobs.slice(0, 5).join('、'),
  };
}

/** A programme's courses, with their types and directions. */
export function coursePage(programme: Programme) {
  const { base, school } = headOf(programme);
  const courses = coursesOf(programme);
  const types = [...new Set(courses.map(({ type }) => type))];
  const pathways = [...new Set(courses.flatMap((course) => course.pathways))];
  const labels = (all: string, others: string[]) =>
    others.length > 0 ? [all, ...others].map((label) => ({ label })) : [];
  return {
    base,
    school,
    course_description: base.course_description,
    course_statistics: labels('全部', types),
    course_type_sort: types.join('、'),
    directions: labels('所有方向', pathways),
    course_list: courses.map((course) => ({
      course_id: course.code,
      cname: course.cname,
      ename: course.ename,
      course_type_format: course.type,
      course_credit: course.credits,
      course_semester: course.term,
      teach_mode: course.mode,
      class_location: programme.university.city,
      directions_array: course.pathways,
      directions_format: course.pathways.join('、'),
      course_desc: `<p>本课程带领学生${course.summary}。</p><p>考核方式：平时作业40%，期末项目60%。</p>`,
    })),
  };
}

import { offersFrom } from '../data/adviserWork.ts';
import type { AdmissionCase } from '../data/cases.ts';
import { contentUrl } from '../hosts.ts';
import type { User } from '../students/users.ts';
import { beijingTime } from './beijingTime.ts';

/** An admission case as all lists and pages show it. */
export function caseRecord(one: AdmissionCase, user?: User) {
  const { programme, home, exam, adviser } = one;
  const { university, direction } = programme;
  const language = exam ? `${exam.name}${exam.score}` : '';
  return {
    id_news: one.id,
    title_news: one.title,
    logo_univ: university.logo,
    univ_name: university.name,
    cuniv_news: home.name,
    cmajr_news: one.homeMajor,
    gpa: String(one.gpa),
    exp: one.experiences.join('、'),
    lang_text: language,
    detail_news: [`均分${one.gpa}`, language].filter(Boolean).join(' '),
    year_aply: `${one.season}年`,
    cname_cate: direction.studyClass.name,
    cname_clss: direction.name,
    time_news: beijingTime(one.publishedAt).slice(0, 10),
    tag_arr: one.tags,
    b_same_univ: Number(home.id === user?.info.preference?.college_id),
    avatar_news: contentUrl(`people/200x260/${one.student}${one.id}.png`),
    cname_news: one.student,
    current_status: one.isFresh ? '应届生' : '已毕业',
    adviser: {
      id: adviser.id,
      name: adviser.name,
      avatar: adviser.avatar,
      position: adviser.position,
      desc: adviser.level,
      help_count: offersFrom(university, adviser),
      tag: adviser.tags,
    },
  };
}

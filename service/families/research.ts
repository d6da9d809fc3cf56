/*
 * Serves the research courses: fields with their courses, mentors, projects, and success stories
 * taken from admission cases. Records refer to one another directly, and the filters compare those
 * objects by identity, so copies of a field or mentor would match nothing. The small row builders
 * are shared between lists and detail pages, which keeps both in the same shape. The one thing
 * that changes is a project's `asked` count, raised by bt/askcount and shown in later project
 * rows.
 */
import { STUDENT_STORIES } from '../../src/features/research/courses/studentStories.ts';
import { ADVISERS } from '../data/advisers.ts';
import { type AdmissionCase, CASES } from '../data/cases.ts';
import { nth } from '../data/dice.ts';
import { COURSES, FIELDS, MENTORS, RESEARCH_PROJECTS } from '../data/research.ts';
import type { Family } from '../family.ts';
import { about } from '../fields/about.ts';
import { pageOf } from '../fields/pageOf.ts';
import { contentUrl } from '../hosts.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { ANY_ADVISER, placedAdviser } from '../rows/placedAdviser.ts';

type Mentor = (typeof MENTORS)[number];
type Project = (typeof RESEARCH_PROJECTS)[number];
type Field = (typeof FIELDS)[number];

const ofField = about(FIELDS, 'major_direct', '该方向不存在');
const ofMentor = about(MENTORS, 'id', '导师不存在');
const ofProject = about(RESEARCH_PROJECTS, 'id', '项目不存在');

const mentorRow = (mentor: Mentor) => ({
  id: mentor.id,
  name_mentor: mentor.name,
  univ_mentor: mentor.university,
  pic_mentor: mentor.portrait,
  research_mentor: mentor.subject,
  background_mentor: mentor.career,
});

/**
 * The mentor's fields are spread first so that the project's own id replaces the mentor's id. A
 * project without a mentor simply lacks those fields. The count stays a number up to 100 and
 * becomes the text '100+' from 101.
 */
const projectRow = (project: Project) => ({
  ...(project.mentor && mentorRow(project.mentor)),
  id: project.id,
  title: project.title,
  bgpic: project.picture,
  isfull: Number(project.isFull),
  toprec: Number(project.isRecommended),
  ask_count: project.asked > 100 ? '100+' : project.asked,
  tags: [project.subject, project.tool],
});

const STORIES = STUDENT_STORIES.map(({ id, avatar, name, project, bg, des }) => ({
  id,
  desc: des,
  title: bg,
  img: contentUrl(avatar),
  name,
  project,
}));

/**
 * Matched to FIELDS by position, so the two lists must keep the same order and length. A field
 * without an entry here would find no students.
 */
const CLASS_OF_FIELD = ['商科', '商科', '工科', '社科'];

/** Three students who were admitted to programmes of the field. */
function studentsOf(field: Field) {
  // The place picks both the class and the slice. The first two fields share a class, so field 0
  // takes its cases 0 to 2 and field 1 takes 3 to 5, and no student appears under both. Field 3
  // takes cases 9 to 11 of its class, so a class with too few cases gives a shorter or empty list.
  const place = FIELDS.indexOf(field);
  return CASES.filter(
    ({ programme }) => programme.direction.studyClass.name === CLASS_OF_FIELD[place],
  ).slice(place * 3, place * 3 + 3);
}

const score = ({ exam }: AdmissionCase) => (exam ? `${exam.name}${exam.score}` : '暂无');

const offerFields = (admitted: AdmissionCase) => ({
  cname_news: admitted.student,
  cuniv_news: admitted.home.name,
  title_news: admitted.title,
});

/**
 * The case id comes after the mentor's fields and replaces the mentor's id. The project title
 * depends on the mentor's id, counted from 0 and wrapped at eight: mentors 1 and 9 both point to
 * index 0.
 */
const successesOf = (mentor: Mentor) =>
  studentsOf(mentor.field).map((admitted) => ({
    ...mentorRow(mentor),
    ...offerFields(admitted),
    id: admitted.id,
    yy: `均分${admitted.gpa}`,
    point_exp: nth(RESEARCH_PROJECTS, (mentor.id - 1) % 8).title,
    logo: admitted.programme.university.logo,
  }));

const coursesOf = (field: Field) => COURSES.filter((course) => course.field === field);

/**
 * The words serve as the name of the picture file as well, so changing a text here also changes
 * the picture that is requested. Ids run on from 4101 in list order.
 */
const ADS = [
  ['梦校导师一对一科研 从选题到论文，全程陪你做研究', 'mentorlist'],
  ['研究生留学申请服务 选校、文书、递交，一站完成', 'service'],
  ['量化选股课题招募中 十二周，写出你的第一个策略', 'projectdetail?id=1'],
].map(([words, url], index) => ({
  id: 4101 + index,
  img: contentUrl(`masthead/750x400/${words}.png`),
  url,
}));

export const research: Family = {
  'advertise/getadvs': ({ fields }) => (Number(fields.positions) === 1141 ? ADS : []),

  'bt/fmajors': () => FIELDS.map(({ id, direction }) => ({ id, name: direction })),

  'bt/findex': ofField((field) =>
    coursesOf(field).map(({ id, picture, subject, title, tool, startsAt, enrolled, places }) => ({
      id,
      pic_url: picture,
      pro_second_name: field.direction,
      pro_first_name: subject,
      pro_name: title,
      title: `跟随导师掌握${tool}，完成一份自己的研究报告`,
      tags: ['线上小班', tool, '六周'],
      date_format: startsAt ? `${beijingTime(startsAt).slice(5, 10).replace('-', '月')}日` : '',
      is_expired: Number(startsAt !== undefined && startsAt < Date.now()),
      enroll: enrolled,
      quota: places,
    })),
  ),

  /** The last case took a course that is offered no more. */
  'bt/fcases': ofField((field) =>
    studentsOf(field).map((admitted, index) => {
      // Used for the first two students only. The third shows a camp named after the field and an
      // empty course id instead.
      const course = nth(coursesOf(field), index);
      return {
        ...offerFields(admitted),
        id_news: admitted.id,
        logo_univ: admitted.programme.university.logo,
        language_score: score(admitted),
        point_exp: index < 2 ? course.title : `${field.direction}暑期研习营`,
        course_show_id: index < 2 ? course.id : '',
      };
    }),
  ),

  'bt/researchList': () => {
    // One list for each field, in the order of FIELDS, so that `research` can pair them by index.
    // checkId takes the last project of each list, and an empty list leaves undefined there, which
    // JSON writes as null and so keeps the positions aligned.
    const lists = FIELDS.map((field) => RESEARCH_PROJECTS.filter((one) => one.field === field));
    return {
      research: FIELDS.map(({ category }, index) => ({
        name: category,
        list: nth(lists, index).map(projectRow),
      })),
      checkId: lists.map((projects) => projects.at(-1)?.id),
      mentor: MENTORS.slice(0, 3).map(mentorRow),
      story: STORIES,
      succ: MENTORS.slice(0, 4).map((mentor) => nth(successesOf(mentor), 0)),
    };
  },

  'bt/research': ofProject((project) => ({
    id: project.id,
    title: project.title,
    title_eng: project.english,
    bgpic: project.picture,
    item_content: project.introduction,
    mentor: project.mentor ? mentorRow(project.mentor) : {},
    story: project.isBare ? [] : STORIES,
    succ: project.mentor ? successesOf(project.mentor) : [],
  })),

  'bt/askcount': ofProject((project) => {
    // Changes the shared record in memory, so the next project list shows the new count. The step
    // from 100 to 101 turns it into '100+'.
    project.asked += 1;
    return {};
  }),

  'bt/mentorlistfront': ({ fields }) => pageOf(MENTORS.map(mentorRow), fields),

  'bt/mentor': ofMentor((mentor) => {
    // Compares objects, which leaves the mentor out of their own list of colleagues.
    const colleagues = MENTORS.filter((one) => one !== mentor && one.field === mentor.field);
    return {
      ...mentorRow(mentor),
      research: RESEARCH_PROJECTS.filter((one) => one.mentor === mentor).map(projectRow),
      succ: mentor.isBare ? [] : successesOf(mentor),
      other: mentor.isBare ? [] : colleagues.slice(0, 3).map(mentorRow),
    };
  }),

  /** Clients have a consultant already, and get the customer service. */
  'front/adviser/serviceRecommend': ({ user }) => {
    const adviser = nth(ADVISERS, 0);
    return user?.info.isign
      ? { id: ANY_ADVISER }
      : { ...placedAdviser(adviser, 1026), avatar: adviser.avatar };
  },
};

/*
 * Serves two searchable libraries, internships and competitions, each with its filter options, a
 * paged list and a detail page. Lists keep the records that pass every filter, turn them into rows
 * and then cut the page. The row builders nest, a page containing its row and an internship row
 * its head, so a field added to a smaller one appears in the larger ones too. Referral posts are
 * open to signed clients only, and both the list and the detail page have to enforce that.
 */
import { COMPETITIONS, type Competition, RACE_CLASSES, RACE_LEVELS } from '../data/competitions.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import {
  CITIES,
  COMPANY_TYPES,
  GRADES,
  INTERNSHIPS,
  type Internship,
  WITHDRAWN_POST,
} from '../data/internships.ts';
import { type Family, Refusal } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { pageOf } from '../fields/pageOf.ts';
import { containsWord } from '../find/containsWord.ts';
import { beijingTime } from '../rows/beijingTime.ts';

/**
 * The `way` of posts that are reserved for signed clients.
 */
const REFERRAL = 2;

const names = (options: { name: string }[]) => options.map(({ name }) => name);
const day = (time: number) => beijingTime(time).slice(0, 10);
/**
 * Keeps the date, hours and minutes, the first 16 characters. A missing time gives an empty
 * string, and so does 0.
 */
const minute = (time?: number) => (time ? beijingTime(time).slice(0, 16) : '');
/**
 * Joins lines into one numbered text: two duties become "1. …" and "2. …" on separate lines.
 */
const numberedLines = (lines: string[]) =>
  lines.map((line, index) => `${index + 1}. ${line}`).join('\n');

/** Tells whether any of a record's values is among a filter's choice. 0 narrows as little as nothing does. */
const fits = (choice: unknown, ...values: number[]) =>
  Number(choice) === 0 || values.some(anyOf(choice));
const ids = (options: { id: number }[]) => options.map(({ id }) => id);

/** What everybody may see of a referral. */
const postHead = (post: Internship) => ({
  id: post.id,
  internship_type: post.way,
  job_name: post.title,
  sub_cate_format: names(post.directions).join('、'),
  internship_time: day(post.time),
  session: post.grades.map((year) => `${year}级`),
  duration: post.months,
  area_name: post.city.name,
});

/**
 * Adds the logo and the company's name and types to the head. For a referral these must reach
 * signed clients only, so they don't belong in `postHead`.
 */
const postRow = (post: Internship) => ({
  ...postHead(post),
  logo: post.logo,
  fullname: post.company,
  company_type_format: names(post.companyTypes),
});

/**
 * The full page. `post_way` is left out altogether when the post has no instructions for applying,
 * because spreading an undefined value adds no key.
 */
const postPage = (post: Internship) => ({
  ...postRow(post),
  site: 'https://jobs.example.com',
  profile: post.about.map((content) => ({ content })),
  project_introduce: post.project,
  job_duty: numberedLines(post.duties),
  job_require: numberedLines(post.demands),
  ...(post.howToApply && { post_way: post.howToApply }),
});

/**
 * Booleans go out as 0 or 1, and enrolment times that aren't set as empty strings.
 */
const raceRow = (race: Competition) => ({
  id_compete: race.id,
  name: race.name,
  join_status: race.status,
  start_enroll: minute(race.opensAt),
  end_enroll: minute(race.closesAt),
  classes_text: names(race.classes).join(','),
  rank_name: race.level.name,
  is_opus: Number(race.needsWork),
  logo_compete: race.logo,
  is_recommend: Number(race.isRecommended),
});

/** The materials go to everybody: the page doesn't ask again after a login. */
const racePage = (race: Competition) => ({
  ...raceRow(race),
  classes_arr: names(race.classes),
  start_compete: minute(race.startsAt),
  time_result: minute(race.endsAt),
  desc: race.about,
  require_compete: race.demands,
  way: `https://contest.example.com/${race.id}`,
  material_url: race.id % 3 === 0 ? '' : `https://files.example.com/contest/${race.id}`,
});

export const libraries: Family = {
  'internship/selectList': () => ({
    company_type: COMPANY_TYPES,
    internship_location: CITIES,
    grade: GRADES.map((id) => ({ id, name: `${id}级` })),
    major_cate: STUDY_CLASSES.map(({ name, directions }) => ({
      name,
      children: directions.map(({ id, name }) => ({ id, name })),
    })),
  }),

  'internship/list': ({ fields, user }) => {
    // Any value other than 2, a missing one included, asks for the ordinary posts.
    const way = Number(fields.internship_type) === REFERRAL ? REFERRAL : 1;
    // Refuses before searching. A visitor without a login has no `user` and is turned away in the
    // same way as an unsigned one.
    if (way === REFERRAL && !user?.info.isign) return new Refusal('签约学员才可以查看');
    // All conditions must hold at once. Where a post has several types, grades or directions, one
    // of them matching the choice is enough.
    const found = INTERNSHIPS.filter(
      (post) =>
        post.way === way &&
        fits(fields.company_type, ...ids(post.companyTypes)) &&
        fits(fields.internship_area, post.city.id) &&
        fits(fields.session, ...post.grades) &&
        fits(fields.sub_cate, ...ids(post.directions)) &&
        containsWord(fields.keyword, post.title, post.company),
    );
    return pageOf(found.map(postRow), fields);
  },

  'internship/show': ({ fields, user }) => {
    // A missing or malformed id becomes NaN, which equals no id, and so ends in the refusal below.
    const post = INTERNSHIPS.find(({ id }) => id === Number(fields.id));
    if (!post) return new Refusal('该岗位不存在');
    // Unsigned visitors get the head of a referral rather than a refusal. This has to stay ahead
    // of the check for the withdrawn post, whose refusal carries the full page.
    if (post.way === REFERRAL && !user?.info.isign) return postHead(post);
    // The withdrawn post is refused with a code of its own, yet its page goes along as the
    // refusal's data.
    return post.id === WITHDRAWN_POST
      ? new Refusal('该岗位已截止', 10001, postPage(post))
      : postPage(post);
  },

  'competition/app/allClasses': () => RACE_CLASSES,
  'competition/app/searchoption': () => ({ rank: RACE_LEVELS }),

  'competition/app/lists': ({ fields }) => {
    // A race without a subclass is compared as 0, which keeps the value a number for `fits`.
    const found = COMPETITIONS.filter(
      (race) =>
        fits(fields.classes, ...ids(race.classes)) &&
        fits(fields.sub_classes, race.subClass?.id ?? 0) &&
        fits(fields.level, race.level.id) &&
        fits(fields.team, race.team) &&
        fits(fields.join_status, race.status) &&
        containsWord(fields.keyword, race.name),
    );
    return pageOf(found.map(raceRow), fields);
  },

  'competition/app/view': ({ fields }) => {
    const race = COMPETITIONS.find(({ id }) => id === Number(fields.id_compete));
    return race ? racePage(race) : new Refusal('该竞赛不存在');
  },
};

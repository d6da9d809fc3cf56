import { ADVISERS } from '../data/advisers.ts';
import { ARTICLES } from '../data/articles.ts';
import { type AdmissionCase, CASES, SAME_STUDENT } from '../data/cases.ts';
import { HOME_EDITION } from '../data/rankings.ts';
import { contentUrl } from '../hosts.ts';
import { beijingTime } from './beijingTime.ts';
import { caseRecord } from './caseRecord.ts';
import { ANY_ADVISER, placedAdviser } from './placedAdviser.ts';

const DAY = 24 * 3_600_000;
/** Its page has nothing optional, and its consultant is whoever is on duty. */
const BARE = 2;
/** So many days before the case was published. */
const STEPS = { 签约: 210, 文书定稿: 110, 递交申请: 80, 收到面试: 45, 收到录取: 5 };
const QUESTIONS = ['我的背景能申吗', '文书应该怎么写'];

const dayBefore = ({ publishedAt }: AdmissionCase, days: number) =>
  beijingTime(publishedAt - days * DAY).slice(0, 10);

const kindOf = (experience: string) =>
  /实习|见习|助理/.test(experience) ? '实习' : /赛|奖/.test(experience) ? '竞赛' : '实践';

const caseTitle = ({ id, title, programme }: AdmissionCase) => ({
  id_news: id,
  title_news: title,
  univ_logo: programme.university.logo,
});

function offersOf(one: AdmissionCase) {
  const ids = SAME_STUDENT.includes(one.id) ? SAME_STUDENT : [one.id];
  return CASES.filter(({ id }) => ids.includes(id))
    .reverse()
    .map((offer, index) => ({
      ...caseTitle(offer),
      title_news: `${offer.programme.university.name}${offer.programme.cname}`,
      sub_aply: dayBefore(offer, STEPS.递交申请),
      offer_aply: index === 2 ? '0000-00-00' : dayBefore(offer, STEPS.收到录取),
      final_choice: Number(index === 0),
    }));
}

function collectionsOf(one: AdmissionCase) {
  return one.tags.map(({ id, name }) => {
    const held = CASES.filter(({ tags }) => tags.some((tag) => tag.id === id));
    const others = held.filter((other) => other !== one);
    return {
      tag_id: id,
      tag_name: name,
      num: held.length,
      news: others.slice(0, 3).map(caseTitle),
    };
  });
}

/** All that a case's page tells of it. `adviserId` puts that consultant at its foot. */
export function casePage(one: AdmissionCase, adviserId: number) {
  const { id, programme, home, adviser, exam, gpa, season } = one;
  const { university, direction } = programme;
  const { title_news, time_news, detail_news, year_aply, current_status } = caseRecord(one);
  const place = 7_000 + id;
  const booth = placedAdviser(ADVISERS.find((named) => named.id === adviserId) ?? adviser, place);
  const head = {
    id_news: id,
    title_news,
    time_news,
    detail_news,
    ctry_news: university.region.id,
    country_name: university.region.name,
    id_univ: university.id,
    univ_name: university.name,
    univ_jump: 1,
    major_news: programme.id,
    major_name: programme.cname,
    id_clss: direction.id,
    cname_news: one.student,
    cuniv_news: home.name,
    college_id: home.id,
  };
  if (id === BARE) {
    return { ...head, check_advisers: [], booth_adviser: [{ ...booth, id: ANY_ADVISER }] };
  }

  const served = placedAdviser(adviser, place);
  const isOutOfFour = id % 3 === 1;
  const collections = collectionsOf(one);
  const stories = ARTICLES.filter(
    (article) => article.programme?.university === university && !article.video,
  );
  return {
    ...head,
    year_aply,
    current_status,
    is_nerin: Number(id % 10 === 1),
    tags: collections.map(({ tag_id, tag_name }) => ({ id: tag_id, tag_name })),
    tags_news: collections,
    college_rank: home.tier === '普通本科' ? 0 : home.tier,
    recordlist_url: { id: home.id },
    soft_rank: home.rank ? { id: HOME_EDITION, cname_rs: '中国大学排名', rank: home.rank } : null,
    cmajr_news: one.homeMajor,
    cross_major: Number(id === 1 || !direction.studyClass.homeMajors.includes(one.homeMajor)),
    gpa_score: isOutOfFour ? (gpa / 24.5).toFixed(1) : String(gpa),
    gpa_full_score: isOutOfFour ? 4 : 100,
    gpa_percent_score: gpa,
    langs: [...(exam ? [`${exam.name}${exam.score}`] : []), ...(id === 1 ? ['GMAT710'] : [])],
    conditions: `毕业时均分不低于${Math.floor(gpa) - 2}${exam ? '' : '，入学前补交语言成绩'}`,
    hold_fee: `${Math.round(programme.fee / 1_000) * 100}${university.region.coin}`,
    burs_fee: id % 10 === 1 ? `5000${university.region.coin}` : '',
    timeline: Object.entries(STEPS)
      .filter(([name]) => programme.hasInterview || name !== '收到面试')
      .map(([name, days]) => ({ name, value: dayBefore(one, days) })),
    exp: one.experiences.map((point_exp, index) => ({
      from_exp: `${season - 1 - index}.06 - ${season - 1 - index}.09`,
      type_exp: kindOf(point_exp),
      point_exp,
      is_core: Number(index === 0),
      is_bt: Number(index === 1),
      terminal: index === 1 ? { app_url: 'enhance' } : null,
    })),
    avatar_news: contentUrl(`letter/900x1000/${university.abbr} ${id}.png`),
    all_offer: offersOf(one),
    stories: stories.slice(0, 2).map((story) => ({
      id: story.id,
      cover: story.cover,
      title: story.title,
      create_at: beijingTime(story.publishedAt).slice(0, 10),
    })),
    booth_adviser: [booth],
    check_advisers: [served],
    service_teacher: [
      { ...served, tag: adviser.tags.join(' '), desc: adviser.level, intro: adviser.intro },
    ],
    adviser_self_tag: id % 2 ? '' : `专注${university.region.name}申请`,
    adviser_tag2: id % 2 ? '' : `从事留学服务${adviser.workYears}年`,
    other_ask: QUESTIONS.map((name) => ({ name })),
    bottom_ask_tag: { name: '我的背景也能拿到这个offer吗？' },
  };
}

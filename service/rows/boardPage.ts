import { SAME_STUDENT } from '../data/cases.ts';
import { casesOf, materialOf, offersOf } from '../data/colleges.ts';
import { nth } from '../data/dice.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import { contentUrl } from '../hosts.ts';
import { caseRecord } from './caseRecord.ts';

/** The page, and the tint on it. */
const COLOURS = [
  ['#5B2D8E', '#EFE6F8'],
  ['#9C2530', '#FBE9E9'],
  ['#1B4F9C', '#E5EEFB'],
  ['#17664F', '#E2F4ED'],
] as const;

type Offers = ReturnType<typeof offersOf>;

const sumOf = (offers: Offers) => offers.reduce((sum, { count }) => sum + count, 0);

const topOf = (college: HomeUniversity) =>
  offersOf(college)
    .filter(({ university: { qs } }) => qs > 0 && qs <= 100)
    .sort((one, other) => one.university.qs - other.university.qs);

export const boardRow = (college: HomeUniversity) => ({
  id: college.id,
  cname: college.name,
  ename: college.ename,
  cover: college.logo,
  case_count: casesOf(college).length,
  province: college.province,
});

/** A board among the recommendations of another. */
export function boardSummary(college: HomeUniversity) {
  const offer_count = sumOf(offersOf(college));
  return {
    id: college.id,
    college_name: college.name,
    college_short_name: `${college.name.replace(/大学$/, '')}学子`,
    cover: contentUrl(`campus/246x246/${college.name}.png`),
    custom_count: new Set(casesOf(college).map(({ id }) => (SAME_STUDENT.includes(id) ? 0 : id)))
      .size,
    offer_count,
    offer_top: sumOf(topOf(college)),
  };
}

/** Board 2 stands for those that no editor has finished: no pictures and no rate. */
export function boardPage(college: HomeUniversity) {
  const { id, name, logo } = college;
  const { college_short_name, custom_count, offer_count, offer_top } = boardSummary(college);
  const [ground, tint] = nth(COLOURS, id - 1);
  const isPlain = id === 2;
  const top = topOf(college).map(({ university, count }) => ({
    id: university.id,
    univ_name: university.name,
    sort: String(university.qs),
    offer_count: count,
  }));
  const articles = materialOf(college, false).map(({ id, cover, title }) => ({ id, cover, title }));
  return {
    record_info: {
      college: { id, college_name: name },
      college_short_name,
      custom_count,
      offer_count,
      offer_top_count: offer_top,
      offer_top_rate:
        isPlain || !offer_count ? '' : `${Math.round((offer_top * 100) / offer_count)}%`,
      font_color: ground,
      background_color_first: ground,
      background_color_second: tint,
      channel_code: `board${id}`,
      picture_params: {
        c3: logo,
        ...(!isPlain && {
          m1: contentUrl(`laurel/750x440/${name}.png`),
          m2: contentUrl('caption/710x100/世界Top100院校录取榜.png'),
          m3: contentUrl('caption/710x100/学长学姐的录取案例.png'),
          m4: contentUrl('plaque/534x80/学长学姐的申请故事.png'),
        }),
      },
    },
    offer_list: {
      offer_special: top
        .slice(0, 5)
        .map(({ univ_name, sort, offer_count }) => ({ name: univ_name, sort, offer_count })),
      offer_top: top,
    },
    case_list: casesOf(college).map((one) => ({
      ...caseRecord(one),
      auniv_news: one.programme.university.name,
      majr_news: one.programme.cname,
    })),
    article_list: [...new Set(casesOf(college).map(({ homeMajor }) => homeMajor))]
      .slice(0, 2)
      .map((major_name, index) => ({
        id: index + 1,
        college_name: name,
        major_name,
        articles: articles.slice(index * 2, index * 2 + 2),
      })),
  };
}

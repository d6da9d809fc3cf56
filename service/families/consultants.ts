/*
 * Answers the requests about advisers: the filtered library, one adviser's own pages and the two
 * steps of the booking form. Handlers for a single adviser are wrapped in `ofAdviser`, which finds
 * the adviser first, so they run only when there is one. Lists are turned into rows and then cut
 * to a page by `pageOf`. The booking form fills in what the signed-in user's record holds and
 * falls back to empty texts for a visitor.
 */
import { ADVISERS, type Adviser, LEVELS, POSITIONS } from '../data/advisers.ts';
import { articlesOf, casesOf, PINNED_ARTICLE } from '../data/adviserWork.ts';
import { REGIONS } from '../data/regions.ts';
import { type Call, type Family, type Fields, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { contentUrl } from '../hosts.ts';
import {
  adviserCaseRow,
  adviserProfile,
  evaluationRows,
  libraryRow,
  tagsOf,
} from '../rows/adviserRows.ts';
import { articleRow } from '../rows/articleRow.ts';
import { studyOf } from '../students/studying.ts';

const EDUCATIONS = ['高中', '本科在读', '本科毕业', '硕士在读', '硕士毕业'];

/** Both advise. The first is on the library's first page anyway. */
const IN_BOOTH = [1, 26];

/**
 * `id` wins over `adviser_id`. With neither, `Number(undefined)` is NaN, which equals no id, so
 * the request is refused like one for an unknown adviser.
 */
const ofAdviser = (answer: (adviser: Adviser, call: Call) => unknown) => (call: Call) => {
  const wanted = Number(call.fields.id ?? call.fields.adviser_id);
  const adviser = ADVISERS.find(({ id }) => id === wanted);
  return adviser ? answer(adviser, call) : new Refusal('顾问不存在');
};

/**
 * A missing or empty code lets everybody through. A code that the table lacks looks up undefined,
 * which equals no name, so it matches nobody.
 */
const fits = (names: Record<string, string>, code: unknown, name: string) =>
  !code || names[String(code)] === name;

function findAdvisers({ adviser_type, level, keyword = '', order }: Fields) {
  const rows = ADVISERS.filter(
    (adviser) =>
      fits(POSITIONS, adviser_type, adviser.position) &&
      fits(LEVELS, level, adviser.level) &&
      adviser.name.includes(String(keyword)),
  ).map(libraryRow);
  // Only orders 3 and 4 sort, the largest figure first; any other value keeps the order of
  // `ADVISERS`. Sorting in place is fine because `filter` and `map` have already made a new array.
  const figure = ({ 3: 'news_count', 4: 'work_year' } as const)[Number(order)];
  return figure ? rows.sort((one, other) => other[figure] - one[figure]) : rows;
}

/** The library, a consultant's pages and the booking form. */
export const consultants: Family = {
  'front/bannerBoothAdviserList': ({ fields }) => ({
    booth_adviser: ADVISERS.filter(({ id }) => IN_BOOTH.includes(id)).map((adviser) => ({
      ...libraryRow(adviser),
      booth_record_id: 9_000 + adviser.id,
      exclusive_id: 500 + adviser.id,
    })),
    // Here `page` names the booth's place.
    adviser_list: pageOf(findAdvisers(fields), { ...fields, page: fields.page_num }).data,
  }),

  'front/adviser/show': ofAdviser(adviserProfile),
  'front/adviser/cases': ofAdviser((adviser, { fields }) =>
    pageOf(casesOf(adviser).map(adviserCaseRow), fields),
  ),
  'front/adviser/articles': ofAdviser((adviser, { fields }) => {
    // The pinned article is only marked, with 2 against 1 for the others. It isn't moved, so its
    // place still depends on `articlesOf`.
    const rows = articlesOf(adviser).map((article) => ({
      ...articleRow(article),
      adviser_top: article.id === PINNED_ARTICLE ? 2 : 1,
    }));
    return pageOf(rows, fields);
  }),
  adviserevaluates: ofAdviser((adviser, { fields }) => pageOf(evaluationRows(adviser), fields)),
  'front/adviser/showmt': ofAdviser((adviser) => ({
    name: adviser.name,
    ava: contentUrl(`cutout/750x750/${adviser.name}.png`),
    origin_tags: tagsOf(adviser),
    evaluates_mt: evaluationRows(adviser).slice(0, 4),
  })),

  'front/adviser/cluefirst': ofAdviser(({ name, avatar }, { user }) => ({
    name,
    avatar,
    phone: user?.info.mobile ?? '',
    study: user?.info.degrees ? '本科在读' : '',
    areas: studyOf(user).intention_area,
    study_list: EDUCATIONS,
    area_list: REGIONS.map(({ id, name }) => ({ id, name })),
  })),
  'front/adviser/cluesecond': ofAdviser((_, { fields }) =>
    /^\d{11}$/.test(String(fields.phone)) ? {} : new Refusal('请填写正确的手机号'),
  ),
};

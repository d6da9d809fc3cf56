/*
 * Serves case lists by search or tag, their counts, and cases related to a given one. The search
 * and the tag page share one list function, which finds, pages and then shapes the cases for the
 * user.
 */
import { CASES } from '../data/cases.ts';
import { type Call, type Family, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { findCases } from '../find/findCases.ts';
import { inTopic } from '../find/inTopic.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { caseTile } from '../rows/quickRows.ts';

function list({ fields, user }: Call) {
  const page = pageOf(findCases(fields), fields);
  return { ...page, data: page.data.map((one) => caseRecord(one, user)) };
}

const DAY = 24 * 3_600_000;

/**
 * Counted back from the moment of the call, so the numbers shrink as cases age.
 */
const publishedWithin = (days: number) =>
  CASES.filter(({ publishedAt }) => publishedAt > Date.now() - days * DAY).length;

export const caseCounts = () => ({
  sevendays_count: publishedWithin(7),
  yesterday_count: publishedWithin(1),
});

export const cases: Family = {
  'mini/v2/case/index': list,
  'mini/v2/case/indexCount': ({ fields }) => inTopic(findCases, fields).length,
  'mini/v2/case/tagNews': (call) => {
    const { tag_id } = call.fields;
    // Tags are read off the cases themselves, so one that no case carries is unknown and refused.
    const tag = CASES.flatMap((one) => one.tags).find(({ id }) => id === Number(tag_id));
    if (!tag) return new Refusal('该合集不存在');
    // The number counts every case with the tag, while the list also obeys the call's other fields
    // and can hold fewer.
    return { tag_name: tag.name, news_num: findCases({ tag_id }).length, news: list(call) };
  },

  'v2/case/relatedlist': ({ fields }) => {
    // An unknown id leaves nothing to compare the study class with, so the page comes out empty
    // instead of being refused.
    const own = CASES.find(({ id }) => id === Number(fields.id));
    const others = CASES.filter(
      (one) =>
        one !== own && one.programme.direction.studyClass === own?.programme.direction.studyClass,
    );
    return pageOf(others.map(caseTile), fields);
  },
};

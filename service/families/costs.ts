/*
 * Serves the study cost reports: the regions with their cities to choose from, the making and
 * reading of a report, and the costs of colleges for an answer. A report is nothing but its answer
 * text, kept in memory in `answers`, and is worked out anew by `budgetReport` whenever it is read.
 */
import { citiesOf } from '../data/cities.ts';
import { REGIONS } from '../data/regions.ts';
import { type Family, forUser, Refusal } from '../family.ts';
import { budgetReport, collegeCosts } from '../rows/budget.ts';

/** The answers of the reports, from report 1 on. Reports are shared, so anybody may read any. */
const answers = ['1:7,2:701,3:6,4:1,5:2,6:2,7:2,8:2,9:2'];

/**
 * `push` returns the new length, which is the new report's id: with one answer there at the start,
 * the first one made gets id 2. Removing an entry would shift the ids of all that follow.
 */
export const costs: Family = {
  'abroadFee/areas': () =>
    REGIONS.map((region) => ({
      id: region.id,
      name: region.name,
      country_logo: region.flag,
      children: citiesOf(region).map(({ id, name }) => ({ id, name })),
    })),

  'abroadFee/v2/createReport': forUser(({ fields }) => ({
    report_id: answers.push(String(fields.answer ?? '')),
  })),

  'abroadFee/v2/reportDetail': ({ fields }) => {
    // Ids count from 1, so report 1 is at index 0. Id 0, an id past the end and a missing one all
    // read undefined and are refused.
    const answer = answers[Number(fields.report_id) - 1];
    return answer === undefined ? new Refusal('报告不存在') : budgetReport(answer);
  },

  'abroadFee/v2/recommendColleges': ({ fields }) => collegeCosts(fields.answer),
};

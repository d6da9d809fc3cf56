/*
 * Serves the admission report library: the paged list, a single report, and the schools, regions
 * and majors to filter by. Handlers read shared lists and change nothing.
 */
import { STUDY_CLASSES } from '../data/directions.ts';
import { REGIONS } from '../data/regions.ts';
import { REPORTS } from '../data/reports.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { type Family, Refusal } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { containsWord } from '../find/containsWord.ts';
import { findReports } from '../find/findReports.ts';
import { reportPage, reportRow } from '../rows/reportPage.ts';

/**
 * Copies just the two fields, so the rest of a university, region or direction record stays out of
 * the response.
 */
const option = ({ id, name }: { id: number; name: string }) => ({ id, name });

/** The library of admission reports. */
export const reports: Family = {
  'applyreport/index': ({ fields }) => {
    // Paging comes before the row mapping, so rows are built only for the reports on the requested
    // page.
    const page = pageOf(findReports(fields), fields);
    return { ...page, data: page.data.map(reportRow) };
  },

  'applyreport/show': ({ fields, user }) => {
    const report = REPORTS.find(({ id }) => id === Number(fields.report_id));
    return report ? reportPage(report, user) : new Refusal('该报告不存在');
  },

  'applyreport/search': ({ fields }) =>
    UNIVERSITIES.filter(({ name, ename, abbr }) => containsWord(fields.keyword, name, ename, abbr))
      .slice(0, 20)
      .map(option),

  'applyreport/areas': () => REGIONS.map(option),

  'applyoffer/enummajor': () =>
    STUDY_CLASSES.map(({ name, directions }) => ({ name, child: directions.map(option) })),
};

import { PROGRAMMES } from '../data/programmes.ts';
import type { Call, Family, Fields } from '../family.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { idsIn } from '../idsIn.ts';
import { pageOf } from '../pageOf.ts';
import { programmeRow } from '../rows/programmeRow.ts';
import { programmeTile } from '../rows/quickRows.ts';

const list = ({ fields }: Call) => {
  const page = pageOf(findProgrammes(fields), fields);
  return { ...page, data: page.data.map((programme) => programmeRow(programme, fields)) };
};

/** What a report recommends: 60 programmes, of which each third is a gear of its own. */
const REPORTED = PROGRAMMES.filter((_, index) => index % 6 === 0).slice(0, 60);

function findReported(fields: Fields) {
  const { level } = fields;
  const schools = idsIn(fields.univ_col_ids);
  const programmes = REPORTED.filter(
    ({ university }, index) =>
      (!Number(level) || Number(level) === (index % 3) + 1) &&
      (schools.length === 0 || schools.includes(String(university.id))),
  );
  return findProgrammes(fields, programmes);
}

export const programmes: Family = {
  'v3/collegeapp/majors': list,
  'v3/collegeapp/majors2': list,
  'v3/collegeapp/filtercount': ({ fields }) => findProgrammes(fields).length,

  'bachelorEval/majorFilterCount': ({ fields }) => findReported(fields).length,
  'bachelorEval/collegeFilterCount': ({ fields }) =>
    new Set(findReported(fields).map(({ university }) => university)).size,
  /** Whoever has told where they study has a report. */
  'bachelorEval/checkgenerateReportForApp': ({ user }) =>
    user?.info.preference ? { eval_id: 1 } : {},

  'majorcompare/relatedmajors': ({ fields }) => {
    const own = PROGRAMMES.find(({ id }) => id === Number(fields.id));
    const others = PROGRAMMES.filter(
      (programme) => programme !== own && programme.direction === own?.direction,
    );
    return pageOf(others.map(programmeTile), fields);
  },
};

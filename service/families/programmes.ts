/*
 * Serves the programme search, its result count and the programmes related to a given one. Two
 * paths share one search handler, and the count applies the same finder through `inTopic`.
 */
import { PROGRAMMES } from '../data/programmes.ts';
import type { Call, Family } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { inTopic } from '../find/inTopic.ts';
import { programmeRow } from '../rows/programmeRow.ts';
import { programmeTile } from '../rows/quickRows.ts';

/**
 * Rows are built after paging, for the programmes on the page alone.
 */
const list = ({ fields }: Call) => {
  const page = pageOf(findProgrammes(fields), fields);
  return { ...page, data: page.data.map((programme) => programmeRow(programme, fields)) };
};

export const programmes: Family = {
  'v3/collegeapp/majors': list,
  'v3/collegeapp/majors2': list,
  'v3/collegeapp/filtercount': ({ fields }) => inTopic(findProgrammes, fields).length,

  'majorcompare/relatedmajors': ({ fields }) => {
    const own = PROGRAMMES.find(({ id }) => id === Number(fields.id));
    // Related means the same direction object, leaving out the programme itself.
    const others = PROGRAMMES.filter(
      (programme) => programme !== own && programme.direction === own?.direction,
    );
    return pageOf(others.map(programmeTile), fields);
  },
};

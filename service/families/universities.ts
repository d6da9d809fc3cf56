import { UNIVERSITIES } from '../data/universities.ts';
import type { Call, Family } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { findUniversities } from '../find/findUniversities.ts';
import { inTopic } from '../find/inTopic.ts';
import { universityTile } from '../rows/quickRows.ts';
import { universityRow } from '../rows/universityRow.ts';

const list = ({ fields }: Call) =>
  pageOf(
    findUniversities(fields).map((university) => universityRow(university, fields)),
    fields,
  );

export const universities: Family = {
  'mini/v2/university/index': list,
  'mini/v2/university/index2': list,
  'mini/v2/university/indexCount': ({ fields }) => ({
    num: inTopic(findUniversities, fields).length,
  }),

  /** Those that rank nearest. */
  'v2/university/relatedlist': ({ fields }) => {
    const own = UNIVERSITIES.find(({ id }) => id === Number(fields.id));
    const distance = ({ qs }: { qs: number }) => Math.abs(qs - (own?.qs ?? 1));
    const others = UNIVERSITIES.filter((university) => university !== own).sort(
      (one, other) => distance(one) - distance(other),
    );
    return pageOf(others.map(universityTile), fields);
  },
};

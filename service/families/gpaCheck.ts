/*
 * Tells whether a programme's list accepts a student's home university, as one match under can or
 * cant, and answers the click log with an empty object.
 */
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { type Family, Refusal } from '../family.ts';
import { listRequirement } from '../find/listRequirement.ts';

const matches = (data: object[]) => ({ total: data.length, data });

export const gpaCheck: Family = {
  'es/search/searchUnivListAppFull': ({ fields }) => {
    const programme = PROGRAMMES.find(({ id }) => id === Number(fields.major_id));
    if (!programme) return new Refusal('该专业不存在');
    const home = HOME_UNIVERSITIES.find(({ id }) => id === Number(fields.college_id));
    // An unknown home university leaves this undefined, so can and cant both report a total of 0.
    const asked = home && listRequirement(programme, home);
    const { id } = programme;
    return {
      can: matches(asked?.kind === 'accepted' ? [{ id, score_require: asked.score }] : []),
      cant: matches(asked?.kind === 'refused' ? [{ id }] : []),
    };
  },
  'pickcollege/Log/insertClickLog': () => ({}),
};

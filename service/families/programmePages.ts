/*
 * Serves the detail pages of programmes, their courses and cases, each found by an id from the
 * request. Opening a programme or a case also adds it to the history of a logged-in user, while
 * the course page leaves no trace there.
 */
import { CASES } from '../data/cases.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { type Family, Refusal } from '../family.ts';
import { casePage } from '../rows/casePage.ts';
import { coursePage, programmePage } from '../rows/programmePage.ts';
import { recordSeen } from '../students/history.ts';

/**
 * Ids arrive as text or numbers, hence the conversion; one that isn't a number finds nothing.
 */
const programmeWith = (id: unknown) => PROGRAMMES.find((one) => one.id === Number(id));

/** The pages of programmes and of cases. */
export const programmePages: Family = {
  'mini/v2/major/getMajorInfo': ({ fields, user }) => {
    const programme = programmeWith(fields.majorid);
    if (!programme) return new Refusal('该专业不存在');
    // Comes after the refusal, so the history holds only programmes that exist. The 2 marks a
    // programme, as 3 marks a case below.
    if (user) recordSeen(user, 2, programme.id);
    return programmePage(programme);
  },

  'mini/v2/major/courses': ({ fields }) => {
    const programme = programmeWith(fields.major_id);
    return programme ? coursePage(programme) : new Refusal('该专业不存在');
  },

  'mini/v2/case/detail': ({ fields, user }) => {
    const found = CASES.find(({ id }) => id === Number(fields.id_news));
    if (!found) return new Refusal('该案例不存在');
    if (user) recordSeen(user, 3, found.id);
    return casePage(found, Number(fields.adviser_id));
  },
};

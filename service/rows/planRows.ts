/*
 * Shapes the assistant's plan for the app: the student's background, the counts by gear, a row for
 * each choice, and a comparison of all choices side by side. chanceFields() gives rows and
 * comparison the same two fields, with the chance as a bare number and no percent sign.
 */
import type { Dialog } from '../assistant/Dialog.ts';
import { gearCounts, type Rated } from '../assistant/recommend.ts';
import { dice } from '../data/dice.ts';
import type { Programme } from '../data/programmes.ts';
import { yearlyFee } from '../find/findProgrammes.ts';
import { compareColumns } from './compareColumns.ts';
import { inWan } from './feeText.ts';
import { americanFacts } from './programmePage.ts';

export const backgroundFields = ({ id, background: { home, major, gpa } }: Dialog) => ({
  id,
  cust_school_name: home.name,
  cust_major_name: major.name,
  cust_gpa: String(gpa),
});

export function planCounts({ plan }: Dialog) {
  // Taken by position, so these names depend on the order in which gearCounts() returns its
  // counts.
  const [gear_cc, gear_zs, gear_bd] = gearCounts(plan);
  return { choice_count: plan.length, gear_cc, gear_zs, gear_bd };
}

const chanceFields = ({ chance, gear }: Rated) => ({ success_rate: chance, gear_position: gear });

export function choiceRow(rated: Rated) {
  const { id, university, cname, months } = rated.programme;
  // The row's own id is the programme's plus 5,000, so programme 42 is choice 5042; major_id keeps
  // the plain one.
  return {
    id: 5_000 + id,
    major_id: id,
    univ_name: university.name,
    major_cname: cname,
    major_qs: university.qs,
    ...chanceFields(rated),
    collegg_logo: university.logo,
    edu_years: months % 12 ? { value: months, unit: '个月' } : { value: months / 12, unit: '年' },
    edu_fee: { value: inWan(yearlyFee(rated.programme)), unit: '万/年' },
  };
}

/** Only American programmes tell about their classes. */
function classProfile(programme: Programme) {
  if (programme.university.region.name !== '美国') return {};
  const { between } = dice(`class of ${programme.id}`);
  const facts = americanFacts(programme);
  // Drawn once and used twice, so that both shares add up to 100: 55 gives "55:45".
  const men = between(42, 66);
  return {
    is_stem: facts.项目类别,
    class_size: `${between(4, 16) * 10}人`,
    avg_gpa: facts.平均成绩,
    avg_g: facts.平均G,
    per_inter: `${between(45, 85)}%`,
    per_sex: `${men}:${100 - men}`,
    per_work: `${between(85, 98)}%`,
    salary: `${between(80, 130) / 10}万美元`,
  };
}

export function planComparison(plan: Rated[]) {
  const { data, appTimeCompair } = compareColumns(plan.map(({ programme }) => programme));
  // Columns and plan are paired by index, so compareColumns() must keep the order and number of
  // the programmes it gets. Outside America classProfile() adds no fields.
  return {
    appTimeCompair,
    data: plan.map((rated, index) => ({
      ...data[index],
      ...chanceFields(rated),
      ...classProfile(rated.programme),
    })),
  };
}

import type { Dialog } from '../assistant/Dialog.ts';
import { gearCounts, type Rated } from '../assistant/recommend.ts';
import { dice } from '../data/dice.ts';
import type { Programme } from '../data/programmes.ts';
import { yearlyFee } from '../find/findProgrammes.ts';
import { compareColumns } from './compareColumns.ts';

export const backgroundFields = ({ id, background: { home, major, gpa } }: Dialog) => ({
  id,
  cust_school_name: home.name,
  cust_major_name: major.name,
  cust_gpa: String(gpa),
});

export function planCounts({ plan }: Dialog) {
  const [gear_cc, gear_zs, gear_bd] = gearCounts(plan);
  return { choice_count: plan.length, gear_cc, gear_zs, gear_bd };
}

const chanceFields = ({ chance, gear }: Rated) => ({ success_rate: chance, gear_position: gear });

export function choiceRow(rated: Rated) {
  const { id, university, cname, months } = rated.programme;
  return {
    id: 5_000 + id,
    major_id: id,
    univ_name: university.name,
    major_cname: cname,
    major_qs: university.qs,
    ...chanceFields(rated),
    collegg_logo: university.logo,
    edu_years: months % 12 ? { value: months, unit: '个月' } : { value: months / 12, unit: '年' },
    edu_fee: { value: Math.round(yearlyFee(rated.programme) / 1_000) / 10, unit: '万/年' },
  };
}

/** Only American programmes tell about their classes. */
function classProfile({ id, university, direction, average }: Programme) {
  if (university.region.name !== '美国') return {};
  const { between } = dice(`class of ${id}`);
  const men = between(42, 66);
  return {
    is_stem: ['工科', '理科'].includes(direction.studyClass.name) ? 'STEM项目' : '非STEM项目',
    class_size: `${between(4, 16) * 10}人`,
    avg_gpa: (average / 24).toFixed(2),
    avg_g: `GRE ${between(320, 330)}`,
    per_inter: `${between(45, 85)}%`,
    per_sex: `${men}:${100 - men}`,
    per_work: `${between(85, 98)}%`,
    salary: `${between(80, 130) / 10}万美元`,
  };
}

export function planComparison(plan: Rated[]) {
  const { data, appTimeCompair } = compareColumns(plan.map(({ programme }) => programme));
  return {
    appTimeCompair,
    data: plan.map((rated, index) => ({
      ...data[index],
      ...chanceFields(rated),
      ...classProfile(rated.programme),
    })),
  };
}

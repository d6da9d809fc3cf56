import { citiesOf } from '../data/cities.ts';
import { nth } from '../data/dice.ts';
import { REGIONS } from '../data/regions.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { idsIn } from '../fields/idsIn.ts';
import { inWan, tuitionAt } from './feeText.ts';

const FIELDS: Record<number, string> = { 6: '商科', 4: '社科', 1: '工科', 5: '理科' };

/** Answers 5 to 9: the item, its share of the usual living cost, and what each of the three choices means. */
const HABITS: [string, number, string[]][] = [
  ['住宿费', 0.5, ['与朋友合租', '住学生公寓', '独住单身公寓']],
  ['饮食费', 0.22, ['每天自己做饭', '自己做饭、偶尔外出就餐', '三餐都在外面吃']],
  ['出行费', 0.07, ['以步行和骑车为主', '日常乘坐公共交通', '出门以打车为主']],
  ['娱乐费', 0.09, ['课余多在家休息', '偶尔和朋友聚会', '经常参加聚会和活动']],
  ['旅游费', 0.12, ['每年旅游一次', '每年旅游3-5次', '每逢假期都去旅游']],
];
const LEVELS = [0.65, 1, 1.7];

/** In 万元 with one decimal, so that what the app shows adds up. */
const wan = (yuan: number) => Math.max(0.1, inWan(yuan));
const sum = (fees: number[]) => Math.round(fees.reduce((all, fee) => all + fee, 0) * 10) / 10;

/** What "1:7,2:701,…" says, with a year's costs in yuan. What it leaves out is the usual. */
function readAnswer(text: unknown) {
  const answers = new Map(
    idsIn(text).map((pair) => pair.split(':').map(Number) as [number, number]),
  );
  const region = REGIONS.find(({ id }) => id === answers.get(1)) ?? nth(REGIONS, 0);
  const city = citiesOf(region).find(({ id }) => id === answers.get(2));
  const field = FIELDS[answers.get(3) ?? 0] ?? '各专业';
  const habits = HABITS.map(([fee_type, share, ways], index) => {
    const level = [1, 2, 3].find((one) => one === answers.get(5 + index)) ?? 2;
    return {
      fee_type,
      way: nth(ways, level - 1),
      yuan: region.living * region.yuan * share * nth(LEVELS, level - 1),
    };
  });
  const years = [1, 2, 3, 4].find((one) => one === answers.get(4)) ?? 1;
  const there = UNIVERSITIES.filter((one) => one.region === region);
  const inCity = there.filter((one) => one.city === city?.name);
  const fees = (inCity.length > 0 ? inCity : there).map((one) => tuitionAt(one, field));
  const tuition = {
    yuan: fees.reduce((all, fee) => all + fee, 0) / fees.length,
    place: inCity[0]?.city ?? region.name,
  };
  return { region, city, field, years, habits, tuition };
}

export function budgetReport(answer: unknown) {
  const { region, city, field, years, habits, tuition } = readAnswer(answer);
  const isNear = [10, 11, 13].includes(region.id);
  const life_fee_items = [
    {
      fee_type: '学费',
      fee: wan(tuition.yuan * years),
      desc: `按${tuition.place}院校${field}的平均学费估算。`,
    },
    ...habits.map(({ fee_type, way, yuan }) => ({
      fee_type,
      fee: wan(yuan * (city?.dearness ?? 1) * years),
      desc: `按${way}估算，参考${city?.name ?? region.name}的物价。`,
    })),
  ];
  const preparation: [string, number, string][] = [
    ['中介费', 30_000, '含选校规划、文书和递交申请，自行申请可省去。'],
    ['语言考试', 12_000, '含一期备考课程和两次考试的报名费。'],
    ['签证费', isNear ? 1000 : 6000, '含申请费及材料的翻译、公证，以官方最新公布为准。'],
    ['保险费', (isNear ? 2000 : 7000) * years, '覆盖整个学习期间的医疗保障。'],
    ['体检', 1000, '含入学或签证要求的检查和疫苗。'],
    ['机票', (isNear ? 4000 : 12_000) * years, '按每年往返一次的经济舱估算。'],
    ['行李与日用品', 5000, '含行李箱、床品和落地后的首次采购。'],
  ];
  const prepare_fee_items = preparation.map(([fee_type, yuan, desc], index) => ({
    id: index + 1,
    fee_type,
    fee: wan(yuan),
    desc,
  }));
  const tuition_fee = sum(life_fee_items.map(({ fee }) => fee));
  const prepare_fee = sum(prepare_fee_items.map(({ fee }) => fee));
  return {
    total_fee: sum([tuition_fee, prepare_fee]),
    tuition_fee,
    prepare_fee,
    life_fee_items,
    prepare_fee_items,
    currency_name: region.coin,
    exchange_rate: region.yuan,
    edu_year: years,
    country_id: region.id,
    country_name: region.name,
    city_name: city?.name ?? '',
  };
}

/** A year at each university of the answer's city, or else of its region, where each has its own city. */
export function collegeCosts(answer: unknown) {
  const { region, city: chosen, field, habits } = readAnswer(answer);
  return UNIVERSITIES.filter(
    (one) => one.region === region && (!chosen || one.city === chosen.name),
  ).map((university) => {
    const { id, name, qs, city } = university;
    const dearness = citiesOf(region).find((one) => one.name === city)?.dearness ?? 1;
    return {
      univ_col_id: id,
      univ_name: name,
      qs_rank: qs,
      total_fee: sum([
        wan(tuitionAt(university, field)),
        ...habits.map(({ yuan }) => wan(yuan * dearness)),
      ]),
    };
  });
}

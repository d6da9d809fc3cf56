/**
 * Holds the library's filters as data, together with the choice made from them. Each filter names
 * in `field` the part of `Choice` that it sets, so the same code can read any of the three.
 * `firstChoice` makes the starting choice from parameters, and `chosenName` then finds what a tab
 * is to show.
 */
type AdviserType = { name: string; adviser_type: number | ''; desc: string; hasBooth?: boolean };

export const TYPES: readonly AdviserType[] = [
  { name: '不限', adviser_type: '', desc: '', hasBooth: true },
  {
    name: '咨询顾问导师',
    adviser_type: 2,
    desc: '学员背景诊断，选校方案沟通，服务全程协助',
    hasBooth: true,
  },
  { name: '申请主导师', adviser_type: 1, desc: '申请策略制定，文书框架确定，全程跟进答疑' },
  { name: '文书导师', adviser_type: 4, desc: '申请文书创作，人物形象塑造，专业表达融入' },
  { name: '规划导师', adviser_type: 5, desc: '规划方案制定，阶段计划部署，软硬背景提升' },
];

/** `tab` is a place in `TYPES`. */
export type Choice = { tab: number; level: number | ''; order: number };

export type Filter = {
  field: keyof Choice;
  title: string;
  /** The first holds until another is chosen. */
  options: readonly { name: string; value: number | '' }[];
};

/**
 * The value of a type is its index, not its `adviser_type`: 申请主导师 has the value 2 but the type 1.
 * Reordering `TYPES` changes what a given `tab` means.
 */
export const FILTERS: readonly Filter[] = [
  { field: 'tab', title: '顾问类型', options: TYPES.map(({ name }, value) => ({ name, value })) },
  {
    field: 'level',
    title: '顾问级别',
    options: [
      { name: '不限', value: '' },
      { name: '首席', value: 1 },
      { name: '金牌', value: 2 },
      { name: '资深', value: 3 },
    ],
  },
  {
    field: 'order',
    title: '排序方式',
    options: [
      { name: '综合排序', value: 1 },
      { name: '案例总数优先', value: 3 },
      { name: '入职年限优先', value: 4 },
    ],
  },
];

/** What stands in place of a filter's title; nothing for its first option. */
export const chosenName = ({ field, options }: Filter, choice: Choice) =>
  options.slice(1).find(({ value }) => value === choice[field])?.name;

export type LibraryParams = { tab?: string | number; order?: string | number };

export function firstChoice(params: LibraryParams): Choice {
  // A missing parameter becomes the text "undefined", which parses to NaN. `TYPES[NaN]` is
  // undefined, as is `TYPES[9]`, so both end at tab 0.
  const tab = Number.parseInt(String(params.tab), 10);
  const order = Number.parseInt(String(params.order), 10);
  return { tab: TYPES[tab] ? tab : 0, level: '', order: Number.isNaN(order) ? 1 : order };
}

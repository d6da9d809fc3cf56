/**
 * Lists the questions that follow country and city, with their options. Their order matters beyond
 * the screen: answers are numbered by position, so `field` at index 0 becomes answer 3 and
 * `travel` at index 6 answer 9. The cards and the scroll to the next question follow the same
 * order. Of an option, only its `value` goes into the answer.
 */
export type CostOption = { value: number; label: string; icon?: string };

export type CostQuestion = {
  /**
   * Unique, and different from `city` and `submit`, which name other blocks in the same scroll
   * map.
   */
  key: string;
  /** The wording is drawn by the picture `headerTitle`. */
  title: string;
  headerTitle: string;
  columns?: 2;
  options: readonly CostOption[];
};

/**
 * Values follow the labels' order from 1, so a label put in the middle changes the values of those
 * after it.
 */
const numbered = (...labels: string[]) =>
  labels.map((label, index) => ({ value: index + 1, label }));

/** Answers 3 to 9, on the cards 2 to 8. */
export const costQuestions: readonly CostQuestion[] = [
  {
    key: 'field',
    title: '想在哪个领域深造？',
    headerTitle: 'header-title-3',
    columns: 2,
    options: [
      { value: 6, label: '商科', icon: 'icon-2-shangke' },
      { value: 4, label: '社科', icon: 'icon-2-sheke' },
      { value: 1, label: '工科', icon: 'icon-2-gongke' },
      { value: 5, label: '理科', icon: 'icon-2-like' },
    ],
  },
  {
    key: 'duration',
    title: '这趟留学，你计划多久？',
    headerTitle: 'header-title-4',
    columns: 2,
    options: numbered('1年', '2年', '3年', '4年'),
  },
  {
    key: 'housing',
    title: '想住什么样的地方？',
    headerTitle: 'header-title-5',
    options: numbered('和朋友合租，热闹又省钱', '学生公寓，安全又方便', '豪华单身公寓才是标配'),
  },
  {
    key: 'dining',
    title: '吃饭这件大事，你怎么选？',
    headerTitle: 'header-title-6',
    options: numbered(
      '餐餐在家做，主打一个实惠',
      '偶尔出去吃，改善一下伙食',
      '从不自己做，就是追求质量',
    ),
  },
  {
    key: 'transport',
    title: '日常出行，你的风格是？',
    headerTitle: 'header-title-7',
    options: numbered('步行&骑车，锻炼又省钱', '公共交通，方便既实惠', '出门就打车，舒适最重要'),
  },
  {
    key: 'lifestyle',
    title: '课余时间，你怎么过？',
    headerTitle: 'header-title-8-1',
    options: numbered('i人一枚，休息全宅家', '偶尔和朋友出门放松一下', '社交悍匪，没有约会就不行'),
  },
  {
    key: 'travel',
    title: '想走多远看多大的世界？',
    headerTitle: 'header-title-9',
    options: numbered(
      '一年只旅游一次',
      '计划旅游3-5次，追求劳逸结合',
      '有时间就旅游，看世界才是真理',
    ),
  },
];

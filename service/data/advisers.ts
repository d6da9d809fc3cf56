/*
 * Builds the list of consultants that cases and articles draw on. Hand-written rows come first,
 * then later joiners who copy regions and classes from those rows, and one map turns both into
 * full records. A consultant's place in the list is the id, and other code leans on that order:
 * the leading rows sign cases and articles, and the very last consultant counts as the newcomer.
 */
import { contentUrl } from '../hosts.ts';
import { dice, nth } from './dice.ts';

export type Adviser = {
  id: number;
  name: string;
  avatar: string;
  /** Shown right before the position. */
  level: string;
  position: string;
  /**
   * Cases find their consultants by comparing these with a region's name, so the spelling must
   * match it exactly.
   */
  regions: string[];
  classes: string[];
  workYears: number;
  tags: string[];
  intro: string;
  /** How many students have talked to this consultant. */
  talks: number;
};

/** Name, level, position, regions, classes, years with the service. */
const TABLE: [string, string, string, string, string, number][] = [
  ['许知夏', '首席', '咨询顾问老师', '英国 爱尔兰', '商科 社科', 12],
  ['陆景行', '资深', '申请主导师', '英国', '工科 理科', 9],
  ['沈若溪', '资深', '咨询顾问老师', '中国香港 中国澳门', '商科', 8],
  ['顾明远', '首席', '申请主导师', '美国', '工科 理科', 11],
  ['温以宁', '金牌', '文书导师', '英国 中国香港', '社科 教育', 5],
  ['江屿', '金牌', '申请主导师', '新加坡 中国香港', '工科 商科', 4],
  ['何嘉木', '资深', '咨询顾问老师', '澳大利亚', '商科 工科', 7],
  ['苏念安', '金牌', '文书导师', '美国', '社科 艺术', 6],
  ['韩书言', '资深', '规划导师', '新加坡', '商科 理科', 8],
  ['程立秋', '首席', '咨询顾问老师', '美国 加拿大', '商科 法学', 13],
  ['叶青禾', '金牌', '申请主导师', '中国香港', '理科 医学', 4],
  ['宋怀瑾', '资深', '文书导师', '英国', '法学 社科', 9],
  ['林疏影', '金牌', '咨询顾问老师', '澳大利亚 爱尔兰', '教育 社科', 5],
  ['周予白', '资深', '申请主导师', '美国', '商科 理科', 10],
  ['方晚晴', '金牌', '咨询顾问老师', '中国澳门 中国香港', '社科 教育', 3],
  ['秦望舒', '资深', '规划导师', '加拿大 美国', '工科', 7],
  ['罗见山', '金牌', '咨询顾问老师', '英国 新加坡', '工科 医学', 6],
  ['白露', '金牌', '文书导师', '英国', '艺术 社科', 4],
  ['唐亦辰', '首席', '申请主导师', '英国 中国香港', '商科 工科', 12],
  ['乔安然', '金牌', '咨询顾问老师', '澳大利亚 新加坡', '商科 医学', 5],
];

/** By the library's codes for the types. */
export const POSITIONS = { 1: '申请主导师', 2: '咨询顾问老师', 4: '文书导师', 5: '规划导师' };
export const LEVELS = { 1: '首席', 2: '金牌', 3: '资深' };

/** They take their regions and classes from the colleagues who trained them. */
const JOINED_LATER: typeof TABLE =
  `傅云舟 孟星遥 夏语冰 钟启明 姜晚舟 谢清和 杜若 邵一帆 梁思远 袁知微
  丁沐阳 贺南枝 魏长风 余听澜 段书瑶 任之航 黎初 萧牧野 柳含章 季向晚
  卫子衿 尹朝雨 葛文澜 施承宇 彭静姝 毛亦可 龚行健 欧阳明澈 戴雨桐 倪小满`
    .split(/\s+/)
    .map((name, index) => {
      const [, , , regions, classes] = nth(TABLE, index);
      const years = dice(`years of ${name}`).between(2, 10);
      // More than 8 years gives 首席, 6 to 8 give 资深 and fewer give 金牌: 7 years reads LEVELS[3]. The
      // codes don't rise with the years.
      const level = years > 8 ? LEVELS[1] : years > 5 ? LEVELS[3] : LEVELS[2];
      return [name, level, nth(Object.values(POSITIONS), index), regions, classes, years];
    });

const STRENGTHS = '名校录取率高 文书细致 回复及时 擅长跨专业申请 规划清晰 低分逆袭'.split(' ');

/**
 * A name inserted in the middle moves the id of everyone after it, and written articles look up
 * their author by id. A name added at the end becomes the newcomer.
 */
export const ADVISERS: Adviser[] = [...TABLE, ...JOINED_LATER].map(
  ([name, level, position, regions, classes, workYears], index) => {
    // Keyed by the name, not by the place in the list.
    const { pick, between } = dice(name);
    const [region = ''] = regions.split(' ');
    return {
      id: index + 1,
      name,
      avatar: contentUrl(`people/200x200/${name}.png`),
      level,
      position,
      regions: regions.split(' '),
      classes: classes.split(' '),
      workYears,
      tags: [`${region}申请`, pick(STRENGTHS)],
      intro: `从事留学服务${workYears}年，专注${regions.replace(' ', '、')}硕士申请，熟悉${classes.replace(' ', '、')}方向的项目与录取偏好。习惯先听学生把想法说完，再一起定选校方案和时间表。`,
      talks: workYears * between(120, 260),
    };
  },
);

/** Those who sign cases and articles, and stand on the detail pages. */
export const LEAD_ADVISERS = ADVISERS.slice(0, TABLE.length);

/*
 * Builds the list of universities once, when the module loads. The text in `ROWS` becomes records
 * of strings, `REGIONS` sets the order of the areas, and the order of the lines decides within an
 * area. The position in that joined list becomes the id, so the order of both is data too.
 * Abbreviations then tie a row to its groups and its highlight.
 */
import { contentUrl } from '../hosts.ts';
import { dice } from './dice.ts';
import { HIGHLIGHTS } from './highlights.ts';
import { REGIONS, type Region } from './regions.ts';
import { table } from './table.ts';

export type University = {
  /**
   * Position in the finished list, from 1. The rounds in `rounds.ts` pick the schools 1, 4, 18 and
   * 25 by this number, so a row inserted in the middle, or regions in another order, moves those
   * choices to other schools. New rows disturb least at the end of the last region.
   */
  id: number;
  /**
   * The whole entry of `REGIONS`, found by comparing its name with the row's first cell. The two
   * must match exactly: a row whose area is no region's name drops out of the list without an
   * error.
   */
  region: Region;
  name: string;
  ename: string;
  /**
   * Doubles as a key: `HIGHLIGHTS` and `GROUPS` find the school by it, and the logo's path
   * contains it. It must not contain a space, because the member lists are split at spaces.
   */
  abbr: string;
  city: string;
  logo: string;
  cover: string;
  /** One line that makes students curious. */
  highlight: string;
  /** How many have looked at it. */
  views: number;
  /** Ranks, 0 for none. The Times ranks British universities only, U.S. News American ones. */
  qs: number;
  /**
   * Taken from the row's `rank` cell, which means a different ranking in each country. Imperial's
   * 6 becomes `times: 6` and `usNews: 0`; MIT's 2 becomes `usNews: 2` and `times: 0`.
   */
  times: number;
  /**
   * Where the `rank` cell is missing, `table` gives an empty string and `Number('')` is 0, which
   * stands for no rank. Lingnan has a written 0 just to keep its classes in the eighth column.
   */
  usNews: number;
  /** What students call the groups it belongs to. */
  groups: string[];
  /** The classes that it teaches; nothing for all. */
  classes: string[];
};

/** `rank`: in its own country; `classes`: what it teaches, when that isn't all. */
const ROWS = table(
  ['area', 'name', 'ename', 'abbr', 'city', 'qs', 'rank', 'classes'],
  `
英国 | 帝国理工学院 | Imperial College London | Imperial | 伦敦 | 2 | 6 | 工科 理科 商科 医学
英国 | 牛津大学 | University of Oxford | Oxford | 牛津 | 4 | 3
英国 | 剑桥大学 | University of Cambridge | Cambridge | 剑桥 | 6 | 4
英国 | 伦敦大学学院 | University College London | UCL | 伦敦 | 9 | 7
英国 | 伦敦国王学院 | King's College London | KCL | 伦敦 | 31 | 24
英国 | 爱丁堡大学 | University of Edinburgh | Edinburgh | 爱丁堡 | 34 | 18
英国 | 曼彻斯特大学 | University of Manchester | Manchester | 曼彻斯特 | 35 | 27
英国 | 布里斯托大学 | University of Bristol | Bristol | 布里斯托 | 51 | 11
英国 | 伦敦政治经济学院 | London School of Economics | LSE | 伦敦 | 56 | 1 | 商科 社科 法学
英国 | 华威大学 | University of Warwick | Warwick | 考文垂 | 74 | 9
英国 | 伯明翰大学 | University of Birmingham | Birmingham | 伯明翰 | 76 | 21
英国 | 格拉斯哥大学 | University of Glasgow | Glasgow | 格拉斯哥 | 79 | 14
英国 | 利兹大学 | University of Leeds | Leeds | 利兹 | 86 | 29
英国 | 南安普顿大学 | University of Southampton | Soton | 南安普顿 | 87 | 17
英国 | 谢菲尔德大学 | University of Sheffield | Sheffield | 谢菲尔德 | 92 | 15
英国 | 杜伦大学 | Durham University | Durham | 杜伦 | 94 | 5
英国 | 诺丁汉大学 | University of Nottingham | Nottingham | 诺丁汉 | 97 | 31
中国香港 | 香港大学 | The University of Hong Kong | HKU | 香港 | 11
中国香港 | 香港中文大学 | The Chinese University of Hong Kong | CUHK | 香港 | 32
中国香港 | 香港科技大学 | Hong Kong University of Science and Technology | HKUST | 香港 | 44
中国香港 | 香港理工大学 | The Hong Kong Polytechnic University | PolyU | 香港 | 54
中国香港 | 香港城市大学 | City University of Hong Kong | CityUHK | 香港 | 63
中国香港 | 香港浸会大学 | Hong Kong Baptist University | HKBU | 香港 | 244
中国香港 | 岭南大学 | Lingnan University | LU | 香港 | 701 | 0 | 商科 社科 理科
新加坡 | 新加坡国立大学 | National University of Singapore | NUS | 新加坡 | 8
新加坡 | 南洋理工大学 | Nanyang Technological University | NTU | 新加坡 | 12
新加坡 | 新加坡管理大学 | Singapore Management University | SMU | 新加坡 | 511 | 0 | 商科 社科 法学
美国 | 麻省理工学院 | Massachusetts Institute of Technology | MIT | 波士顿 | 1 | 2 | 工科 理科 商科
美国 | 斯坦福大学 | Stanford University | Stanford | 斯坦福 | 3 | 4
美国 | 哈佛大学 | Harvard University | Harvard | 波士顿 | 5 | 3
美国 | 加州理工学院 | California Institute of Technology | Caltech | 帕萨迪纳 | 10 | 11 | 工科 理科
美国 | 宾夕法尼亚大学 | University of Pennsylvania | UPenn | 费城 | 15 | 7
美国 | 康奈尔大学 | Cornell University | Cornell | 伊萨卡 | 16 | 12
美国 | 加州大学伯克利分校 | University of California, Berkeley | UCB | 伯克利 | 17 | 15
美国 | 耶鲁大学 | Yale University | Yale | 纽黑文 | 21 | 4
美国 | 约翰斯·霍普金斯大学 | Johns Hopkins University | JHU | 巴尔的摩 | 24 | 7
美国 | 普林斯顿大学 | Princeton University | Princeton | 普林斯顿 | 25 | 1
美国 | 哥伦比亚大学 | Columbia University | Columbia | 纽约 | 38 | 15
美国 | 加州大学洛杉矶分校 | University of California, Los Angeles | UCLA | 洛杉矶 | 46 | 17
美国 | 卡内基梅隆大学 | Carnegie Mellon University | CMU | 匹兹堡 | 52 | 20
美国 | 纽约大学 | New York University | NYU | 纽约 | 55 | 32
美国 | 布朗大学 | Brown University | Brown | 普罗维登斯 | 69 | 13
美国 | 南加州大学 | University of Southern California | USC | 洛杉矶 | 146 | 29
美国 | 达特茅斯学院 | Dartmouth College | Dartmouth | 汉诺威 | 247 | 13
美国 | 范德堡大学 | Vanderbilt University | Vanderbilt | 纳什维尔 | 248 | 17
澳大利亚 | 墨尔本大学 | The University of Melbourne | Melbourne | 墨尔本 | 19
澳大利亚 | 新南威尔士大学 | The University of New South Wales | UNSW | 悉尼 | 20
澳大利亚 | 悉尼大学 | The University of Sydney | Sydney | 悉尼 | 25
澳大利亚 | 澳大利亚国立大学 | The Australian National University | ANU | 堪培拉 | 32
澳大利亚 | 莫纳什大学 | Monash University | Monash | 墨尔本 | 36
澳大利亚 | 昆士兰大学 | The University of Queensland | UQ | 布里斯班 | 42
澳大利亚 | 西澳大学 | The University of Western Australia | UWA | 珀斯 | 77
澳大利亚 | 阿德莱德大学 | Adelaide University | Adelaide | 阿德莱德 | 82
中国澳门 | 澳门大学 | University of Macau | UM | 澳门 | 285
中国澳门 | 澳门科技大学 | Macau University of Science and Technology | MUST | 澳门 | 505
加拿大 | 麦吉尔大学 | McGill University | McGill | 蒙特利尔 | 27
加拿大 | 多伦多大学 | University of Toronto | UofT | 多伦多 | 29
加拿大 | 英属哥伦比亚大学 | University of British Columbia | UBC | 温哥华 | 40
爱尔兰 | 都柏林圣三一大学 | Trinity College Dublin | TCD | 都柏林 | 75
爱尔兰 | 都柏林大学 | University College Dublin | UCD | 都柏林 | 118
`,
);

/** Abbreviations of their members. The app numbers the groups in this order, from 1. */
const GROUPS: Record<string, string> = {
  港三新二: 'HKU CUHK HKUST NUS NTU',
  英国G5: 'Oxford Cambridge Imperial UCL LSE',
  王爱曼华: 'KCL Edinburgh Manchester Warwick',
  常春藤联盟: 'Harvard Yale Princeton Columbia UPenn Cornell Brown Dartmouth',
  新常春藤: 'CMU NYU UCLA Vanderbilt',
  澳洲八大: 'Melbourne UNSW Sydney ANU Monash UQ UWA Adelaide',
};

/**
 * The order of the keys above is kept, since none of them looks like a whole number; a key such as
 * '211' would jump to the front and renumber the others.
 */
export const UNIVERSITY_GROUPS = Object.keys(GROUPS);

/**
 * Split into whole abbreviations before anything is compared. A search in the raw string would
 * find UCL inside UCLA and put it into 新常春藤. An unknown group has no members.
 */
const membersOf = (group: string) => GROUPS[group]?.split(' ') ?? [];

/**
 * Regions are flattened before the second `map`, so `index` runs on across them instead of
 * starting again in each. Views fall with the QS rank: rank 1 gives 90,000 / 21, rounded to 4,286,
 * times 10, so 42,860 before the roll is added; rank 701 gives 1,250. Adding 20 to the rank keeps
 * the first few from dwarfing the rest. An empty `classes` cell splits into one empty string, and
 * `filter(Boolean)` removes it, leaving the empty list that stands for all classes.
 */
export const UNIVERSITIES: University[] = REGIONS.flatMap((region) =>
  ROWS.filter(({ area }) => area === region.name).map((row) => ({ region, row })),
).map(({ region, row: { name, ename, abbr, city, qs, rank, classes } }, index) => ({
  id: index + 1,
  region,
  name,
  ename,
  abbr,
  city,
  logo: contentUrl(`emblem/200x200/${abbr}.png`),
  cover: contentUrl(`campus/750x420/${name}.png`),
  highlight: HIGHLIGHTS.get(abbr) ?? '',
  views: Math.round(90_000 / (Number(qs) + 20)) * 10 + dice(name).between(100, 4_000),
  qs: Number(qs),
  times: region.name === '英国' ? Number(rank) : 0,
  usNews: region.name === '美国' ? Number(rank) : 0,
  groups: UNIVERSITY_GROUPS.filter((group) => membersOf(group).includes(abbr)),
  classes: classes.split(' ').filter(Boolean),
}));

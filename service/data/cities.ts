import type { Region } from './regions.ts';

/** By region, the dearest first. */
const NAMES: Record<number, string> = {
  7: '伦敦 牛津 剑桥 爱丁堡 布里斯托 曼彻斯特 伯明翰 格拉斯哥 利兹 谢菲尔德',
  9: '悉尼 墨尔本 堪培拉 布里斯班 珀斯 阿德莱德',
  12: '纽约 旧金山 波士顿 斯坦福 洛杉矶 伯克利 华盛顿 西雅图 圣迭戈 帕萨迪纳 芝加哥 普林斯顿 迈阿密 费城 纽黑文 普罗维登斯 亚特兰大 奥斯汀 巴尔的摩 纳什维尔 休斯敦 伊萨卡 匹兹堡 汉诺威',
  14: '温哥华 多伦多 蒙特利尔',
  15: '都柏林 科克 戈尔韦',
};

/** Where most internships and jobs are. */
export const isMetropolis = (city: string) =>
  ['伦敦', '香港', '纽约', '新加坡', '悉尼'].includes(city);

/** `dearness` is the cost of living there, against the region's usual one. */
export const citiesOf = ({ id }: Region) =>
  (NAMES[id]?.split(' ') ?? []).map((name, index, { length }) => ({
    id: id * 100 + index + 1,
    name,
    dearness: 1.3 - (0.5 * index) / (length - 1),
  }));

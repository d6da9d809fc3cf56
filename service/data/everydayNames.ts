import { table } from './table.ts';

/** What students call universities, by their abbreviations, where it isn't simply a part of the name. */
export const EVERYDAY_NAMES = table(
  ['abbr', 'names'],
  `
Imperial | IC ICL
Edinburgh | 爱大
Manchester | 曼大
Bristol | 布大
LSE | 伦敦政经
Birmingham | 伯大
Glasgow | 格大
Sheffield | 谢大
Nottingham | 诺大
HKU | 港大
CUHK | 港中文 港中大
HKUST | 港科大 港科技
PolyU | 港理工 港理大
CityUHK | 港城大 港城市 CityU
HKBU | 港浸会 浸大
LU | 岭大
NUS | 新国立 新国大
SMU | 新管大
UPenn | 宾大
UCB | 加大伯克利
JHU | 约翰霍普金斯
Columbia | 哥大
CMU | 卡梅
NYU | 纽大
USC | 南加大
Melbourne | 墨大
Sydney | 悉大
ANU | 澳国立 澳国大
UQ | 昆大
MUST | 澳科大
UofT | 多大
`,
);

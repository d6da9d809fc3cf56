/*
 * Turns two tables of text into lists of universities: 60 in the Chinese provinces and seven
 * elsewhere. The columns bear the names of the type's fields, so each row is spread into the
 * result and the code adds the rest: id, logo and rank, and for those abroad the tier. The order
 * of the rows carries meaning, since ids, and the ranks of the first list, are derived from it.
 */
import { contentUrl } from '../hosts.ts';
import { table } from './table.ts';

/**
 * Both lists have this shape, so they can be joined into one. Their ids start at 1 and at 1001 and
 * stay apart as long as the first list has at most 1000 rows.
 */
export type HomeUniversity = {
  id: number;
  name: string;
  ename: string;
  /**
   * PROVINCES in colleges.ts is built from the first list alone, so the countries of the second
   * have no id there.
   */
  province: string;
  /** The highest group that it belongs to: 985, 211, 双一流 or 普通本科; 海外本科 abroad. */
  tier: string;
  /**
   * The picture is named after the Chinese name, so a changed `name` asks for another file.
   */
  logo: string;
  /** Its place among Chinese universities. */
  rank: number;
};

/** Best first within each tier. */
const ROWS = table(
  ['tier', 'name', 'ename', 'province'],
  `
985 | 清华大学 | Tsinghua University | 北京
985 | 北京大学 | Peking University | 北京
985 | 浙江大学 | Zhejiang University | 浙江
985 | 上海交通大学 | Shanghai Jiao Tong University | 上海
985 | 复旦大学 | Fudan University | 上海
985 | 南京大学 | Nanjing University | 江苏
985 | 中国科学技术大学 | University of Science and Technology of China | 安徽
985 | 华中科技大学 | Huazhong University of Science and Technology | 湖北
985 | 武汉大学 | Wuhan University | 湖北
985 | 西安交通大学 | Xi'an Jiaotong University | 陕西
985 | 中山大学 | Sun Yat-sen University | 广东
985 | 四川大学 | Sichuan University | 四川
985 | 哈尔滨工业大学 | Harbin Institute of Technology | 黑龙江
985 | 同济大学 | Tongji University | 上海
985 | 中国人民大学 | Renmin University of China | 北京
985 | 东南大学 | Southeast University | 江苏
985 | 天津大学 | Tianjin University | 天津
985 | 南开大学 | Nankai University | 天津
985 | 山东大学 | Shandong University | 山东
985 | 厦门大学 | Xiamen University | 福建
985 | 华南理工大学 | South China University of Technology | 广东
985 | 中南大学 | Central South University | 湖南
211 | 苏州大学 | Soochow University | 江苏
211 | 南京航空航天大学 | Nanjing University of Aeronautics and Astronautics | 江苏
211 | 西安电子科技大学 | Xidian University | 陕西
211 | 北京邮电大学 | Beijing University of Posts and Telecommunications | 北京
211 | 上海财经大学 | Shanghai University of Finance and Economics | 上海
211 | 对外经济贸易大学 | University of International Business and Economics | 北京
211 | 暨南大学 | Jinan University | 广东
211 | 华中师范大学 | Central China Normal University | 湖北
211 | 上海大学 | Shanghai University | 上海
211 | 郑州大学 | Zhengzhou University | 河南
211 | 福州大学 | Fuzhou University | 福建
211 | 合肥工业大学 | Hefei University of Technology | 安徽
211 | 西南财经大学 | Southwestern University of Finance and Economics | 四川
211 | 南昌大学 | Nanchang University | 江西
211 | 安徽大学 | Anhui University | 安徽
211 | 广西大学 | Guangxi University | 广西
双一流 | 南方科技大学 | Southern University of Science and Technology | 广东
双一流 | 上海科技大学 | ShanghaiTech University | 上海
双一流 | 宁波大学 | Ningbo University | 浙江
双一流 | 南京邮电大学 | Nanjing University of Posts and Telecommunications | 江苏
双一流 | 首都师范大学 | Capital Normal University | 北京
双一流 | 湘潭大学 | Xiangtan University | 湖南
普通本科 | 深圳大学 | Shenzhen University | 广东
普通本科 | 浙江工业大学 | Zhejiang University of Technology | 浙江
普通本科 | 江苏大学 | Jiangsu University | 江苏
普通本科 | 杭州电子科技大学 | Hangzhou Dianzi University | 浙江
普通本科 | 青岛大学 | Qingdao University | 山东
普通本科 | 广东外语外贸大学 | Guangdong University of Foreign Studies | 广东
普通本科 | 浙江工商大学 | Zhejiang Gongshang University | 浙江
普通本科 | 重庆邮电大学 | Chongqing University of Posts and Telecommunications | 重庆
普通本科 | 上海对外经贸大学 | Shanghai University of International Business and Economics | 上海
普通本科 | 北京工商大学 | Beijing Technology and Business University | 北京
普通本科 | 天津财经大学 | Tianjin University of Finance and Economics | 天津
普通本科 | 武汉科技大学 | Wuhan University of Science and Technology | 湖北
普通本科 | 河北大学 | Hebei University | 河北
普通本科 | 山东财经大学 | Shandong University of Finance and Economics | 山东
普通本科 | 西安外国语大学 | Xi'an International Studies University | 陕西
普通本科 | 成都理工大学 | Chengdu University of Technology | 四川
`,
);

/**
 * The ranks leave gaps, as in a longer ranking: 清华大学 (index 0) gets 1, 北京大学 1 + round(2.4) = 3,
 * 浙江大学 1 + round(4.8) = 6, and the last, index 59, gets 143. Each step is 2 or 3, so no two share
 * a rank. A row put in the middle moves the ids and ranks of all below it; one added at the end
 * moves none.
 */
export const HOME_UNIVERSITIES: HomeUniversity[] = ROWS.map((row, index) => ({
  ...row,
  id: index + 1,
  logo: contentUrl(`emblem/200x200/${row.name}.png`),
  rank: 1 + Math.round(index * 2.4),
}));

/** Where Chinese students abroad took their first degree. */
const ABROAD = table(
  ['name', 'ename', 'province'],
  `
利物浦大学 | University of Liverpool | 英国
埃塞克斯大学 | University of Essex | 英国
宾夕法尼亚州立大学 | Pennsylvania State University | 美国
加州大学尔湾分校 | University of California, Irvine | 美国
麦考瑞大学 | Macquarie University | 澳大利亚
滑铁卢大学 | University of Waterloo | 加拿大
香港树仁大学 | Hong Kong Shue Yan University | 中国香港
`,
);

/** `province` is the country, and nobody ranks them together. */
export const HOME_UNIVERSITIES_ABROAD: HomeUniversity[] = ABROAD.map((row, index) => ({
  ...row,
  id: 1_001 + index,
  tier: '海外本科',
  logo: contentUrl(`emblem/200x200/${row.name}.png`),
  rank: 0,
}));

import type { Family } from '../family.ts';

const HOT = [
  '曼彻斯特大学',
  '商业分析',
  '港三新二',
  '双非逆袭',
  '香港理工大学',
  '免雅思',
  '计算机',
  '伦敦大学学院',
  '春季入学',
];

/** What the search box suggests. Type 2 is a link, which `harf` holds; word type 4 is for new logins. */
export const search: Family = {
  'v1/searchkey/listforcustom': () => ({
    outframe: [
      ...HOT.map((keyword) => ({ keyword, type: 1 })),
      { keyword: '留学要花多少钱', type: 2, harf: 'costcalculator' },
    ],
    hideframe: [{ keyword: '费用计算', type: 2, harf: 'costcalculator' }],
    newframe: [
      { keyword: '英国 商业分析', type: 1, word_type: 1 },
      { keyword: '低分高录', type: 1, word_type: 1 },
      { keyword: '香港 金融', type: 1, word_type: 2 },
      { keyword: '看看适合我的学校', type: 2, harf: 'aipickschoolv2', word_type: 4 },
    ],
  }),
};

import { contentUrl } from '#/core/addresses/contentUrl';
import type { MissionPage } from '#/popups/missions/missionRules';

export type PageKind = NonNullable<MissionPage['type']>;

const schoolLogo = contentUrl('/uploads/school/harvard.png');

/** Detail pages that every server has. */
export const TEST_PAGES: Record<PageKind, MissionPage> = {
  univ: { type: 'univ', id: '5', schoolName: '哈佛大学（测试）', schoolLogo },
  major: { type: 'major', id: '72114', majorName: '计算机科学硕士（测试）' },
  case: { type: 'case', id: '48698', caseCollegeName: '帝国理工学院（测试）' },
};

export const testAddress = (kind: PageKind) => `new${kind}?id=${TEST_PAGES[kind].id}`;

/** Names that fill the pop-up's two lines. Without an id it shows over the page that is in front. */
export const PHONE_STYLES: Record<PageKind, MissionPage> = {
  univ: { type: 'univ', schoolName: '哈佛大学'.padEnd(13, '测'), schoolLogo },
  major: { type: 'major', majorName: '计算机科学与人工智能应用理学硕士'.padEnd(22, '测') },
  case: { type: 'case', caseCollegeName: '伦敦政治经济学院'.padEnd(14, '测') },
};

export const BATCH_FOLLOW_NAMES = [
  '哈佛大学-数据科学硕士',
  '牛津大学-金融经济学硕士',
  '香港大学-商业分析硕士',
  '新加坡国立大学-计算机科学硕士',
];

/**
 * Numbers the choices of each list from its own base, so values don't clash between kinds:
 * 四大会计师事务所, the fourth from 101, is 104.
 */
const options = (first: number, names: string) =>
  names.split(' ').map((name, index) => ({ name, value: first + index }));

/** What a student may have done beside the courses. */
export const EXPERIENCES = {
  internship: options(
    101,
    '世界500强企业 互联网大厂 券商或投行 四大会计师事务所 咨询公司 国企或事业单位 律所或法院 主流媒体 创业公司 其他企业',
  ),
  competition: options(201, '国际级奖项 国家级奖项 省部级奖项 市级奖项 校级奖项'),
  scientific: options(301, 'SCI或SSCI论文 核心期刊论文 发明专利 国家级大创项目 导师课题组'),
};

export type ExperienceKind = keyof typeof EXPERIENCES;

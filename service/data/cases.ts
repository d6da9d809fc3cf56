import { ADVISERS, type Adviser } from './advisers.ts';
import { daysAgo } from './calendar.ts';
import { dice } from './dice.ts';
import { HOME_UNIVERSITIES, type HomeUniversity } from './homeUniversities.ts';
import { PROGRAMMES, type Programme } from './programmes.ts';

/** An offer that an invented student got. */
export type AdmissionCase = {
  id: number;
  title: string;
  student: string;
  programme: Programme;
  home: HomeUniversity;
  homeMajor: string;
  /** Of a hundred. */
  gpa: number;
  /** Nothing for those who were admitted without one. */
  exam?: { name: '雅思' | '托福' | '六级'; score: number };
  experiences: string[];
  /** Applied in the last year at the university, not after it. */
  isFresh: boolean;
  publishedAt: number;
  adviser: Adviser;
};

const COUNT = 300;
const SURNAMES = [...'王李张刘陈杨赵黄周吴徐孙胡朱高林何郭马罗梁宋郑谢韩唐冯于董萧'];
const EXPERIENCES: Record<string, string> = {
  商科: '券商行业研究实习3个月 会计师事务所审计实习 商业案例大赛全国二等奖 电商平台运营实习',
  工科: '智能车竞赛省级一等奖 以第二作者发表会议论文1篇 互联网公司后端开发实习 实验室科研助理一年',
  社科: '省级媒体新闻中心实习 乡村调研项目负责人 公益组织项目助理 校报编辑两年',
  理科: '数学建模竞赛美赛H奖 数据分析岗位实习 国家级大创项目核心成员 课题组科研助理',
  法学: '律师事务所实习6个月 模拟法庭竞赛最佳书状',
  教育: '国际学校助教一学期 山区支教一个月 教育公司课程研发实习',
  医学: '三甲医院临床见习 药企注册事务实习 社区健康宣教项目',
  艺术: '个人作品入选毕业联展 设计工作室实习 独立短片入围校园影展',
};

/** How much more than the programme's average is asked for. */
const HARDER: Record<string, number> = { '985': -3, '211': -1, 双一流: 0, 普通本科: 2 };

/** Most students go where the service began. */
const POPULAR = PROGRAMMES.filter(({ university }) =>
  ['英国', '中国香港', '新加坡', '澳大利亚'].includes(university.region.name),
);

/** The best universities admit few from outside the first two tiers. */
const KNOWN = HOME_UNIVERSITIES.filter(({ tier }) => tier === '985' || tier === '211');

export const CASES: AdmissionCase[] = Array.from({ length: COUNT }, (_, index) => {
  const { pick, percent, between } = dice(`case ${index}`);
  const programme = pick(percent(60) ? POPULAR : PROGRAMMES);
  const { university, direction, languages, average, cname } = programme;
  const home = pick(percent(average >= 86 ? 75 : 20) ? KNOWN : HOME_UNIVERSITIES);
  const homeMajor = pick(direction.studyClass.homeMajors);
  const gpa = Math.min(95, average + (HARDER[home.tier] ?? 0) + between(0, 40) / 10);
  const experiences = (EXPERIENCES[direction.studyClass.name] ?? '').split(' ');
  const nearby = ADVISERS.filter(({ regions }) => regions.includes(university.region.name));
  const experts = nearby.filter(({ classes }) => classes.includes(direction.studyClass.name));
  const exam = (): AdmissionCase['exam'] => {
    const { ielts, toefl, cet6 } = languages;
    if (cet6 && percent(30)) return { name: '六级', score: cet6 + between(10, 110) };
    if (toefl && percent(20)) return { name: '托福', score: toefl + between(0, 12) };
    return ielts ? { name: '雅思', score: ielts + between(0, 1) / 2 } : undefined;
  };
  return {
    id: COUNT - index,
    title: `${home.tier === '普通本科' ? '双非' : home.tier}${homeMajor}专业，均分${Math.round(gpa)}，获${university.name}${cname}录取`,
    student: `${pick(SURNAMES)}同学`,
    programme,
    home,
    homeMajor,
    gpa: Math.round(gpa * 10) / 10,
    exam: exam(),
    experiences: [...new Set([pick(experiences), pick(experiences)])],
    isFresh: percent(80),
    // Dense of late, thin three years back.
    publishedAt: daysAgo((index / COUNT) ** 2 * 1_000 + 0.1),
    adviser: pick(experts.length > 0 ? experts : nearby),
  };
});

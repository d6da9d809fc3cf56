import { type Adviser, LEAD_ADVISERS } from './advisers.ts';
import { daysAgo, seasonOf } from './calendar.ts';
import { dice, nth } from './dice.ts';
import {
  HOME_UNIVERSITIES,
  HOME_UNIVERSITIES_ABROAD,
  type HomeUniversity,
} from './homeUniversities.ts';
import { PROGRAMMES, type Programme, strictnessOf } from './programmes.ts';
import { UNIVERSITY_GROUPS } from './universities.ts';

/** The university groups are the first of them. */
type CaseTag = { id: number; name: string };

export type Exam = '雅思' | '托福' | '六级' | 'PTE' | '专四' | '专八';

/** An offer that an invented student got. */
export type AdmissionCase = {
  id: number;
  title: string;
  /** The same news in fewer words, and as a question that makes others curious. */
  headline: string;
  teaser: string;
  student: string;
  programme: Programme;
  home: HomeUniversity;
  homeMajor: string;
  /** Of a hundred. */
  gpa: number;
  /** Nothing for those who were admitted without one. */
  exam?: { name: Exam; score: number };
  experiences: string[];
  /** Applied in the last year at the university, not after it. */
  isFresh: boolean;
  publishedAt: number;
  /** The year in which the student begins. */
  season: number;
  tags: CaseTag[];
  adviser: Adviser;
};

const COUNT = 300;
const SURNAMES = [...'王李张刘陈杨赵黄周吴徐孙胡朱高林何郭马罗梁宋郑谢韩唐冯于董萧'];

/** What they did beside their courses, by the class that they apply for. */
const EXPERIENCES: Record<string, string> = {
  商科: '券商行业研究实习3个月 会计师事务所审计实习 商业案例大赛全国二等奖 电商平台运营实习 银行分行管培实习 大学生创业项目负责人 基金公司助理研究员 快消品牌市场部实习 证券从业资格 校内投资协会会长 跨国供应链公司计划岗实习 咨询公司兼职助理半年',
  工科: '智能车竞赛省级一等奖 以第二作者发表会议论文1篇 互联网公司后端开发实习 实验室科研助理一年 机器人协会技术部长 国家奖学金 芯片公司验证岗实习 新能源车企工程实习 开源项目贡献者 发明专利1项 大创项目国家级立项 建筑设计院实习4个月',
  社科: '省级媒体新闻中心实习 乡村调研项目负责人 公益组织项目助理 校报编辑两年 国际会议志愿翻译 短视频账号粉丝8万 公关公司客户部实习 模拟联合国最佳代表 社会学课题组访谈员 纪录片入围校园影展 广播台主持人 政策研究中心助理',
  理科: '数学建模竞赛美赛H奖 数据分析岗位实习 国家级大创项目核心成员 课题组科研助理 中科院暑期研究 统计软件助教 生物实验技能竞赛二等奖 环境监测站实习 核心期刊论文在投 保险公司精算实习 海外暑期课程全优 化学实验室安全员',
  法学: '律师事务所实习6个月 模拟法庭竞赛最佳书状 基层法院书记员实习 法律援助中心志愿者 企业法务部实习 通过法律职业资格考试',
  教育: '国际学校助教一学期 山区支教一个月 教育公司课程研发实习 幼儿园实习教师 对外汉语志愿者 教师资格证',
  医学: '三甲医院临床见习 药企注册事务实习 社区健康宣教项目 疾控中心数据整理 护理技能大赛优秀奖 药理实验室助理',
  艺术: '个人作品入选毕业联展 设计工作室实习 独立短片入围校园影展 美术馆导览员 品牌视觉项目2个 交互设计竞赛铜奖',
};

/** How much more than the programme's average is asked for. */
export const HARDER: Record<string, number> = { '985': -3, '211': -1, 双一流: 0, 普通本科: 2 };

/** What students call graduates of each tier. */
const CALLED: Record<string, string> = { 普通本科: '双非', 双一流: '双一流', 海外本科: '海本' };

/** Most students go where the service began. */
const POPULAR = PROGRAMMES.filter(({ university }) =>
  ['英国', '中国香港', '新加坡', '澳大利亚'].includes(university.region.name),
);

/** The best universities admit few from outside the first two tiers. */
const KNOWN = HOME_UNIVERSITIES.filter(({ tier }) => tier === '985' || tier === '211');

const ENGLISH_MAJORS = ['英语', '汉语言文学'];

function examFor(
  { languages, university }: Programme,
  homeMajor: string,
  roll: ReturnType<typeof dice>,
) {
  const { pick, percent, between } = roll;
  const { ielts, toefl, pte, cet6 } = languages;
  const exams: AdmissionCase['exam'][] = [];
  if (ENGLISH_MAJORS.includes(homeMajor) && cet6) {
    exams.push({ name: percent(50) ? '专四' : '专八', score: between(70, 86) });
  }
  if (cet6) exams.push({ name: '六级', score: cet6 + between(10, 110) });
  if (toefl) exams.push({ name: '托福', score: toefl + between(0, 12) });
  if (pte && university.region.name !== '美国') {
    exams.push({ name: 'PTE', score: pte + between(0, 10) });
  }
  const usual = ielts ? { name: '雅思' as const, score: ielts + between(0, 1) / 2 } : undefined;
  return percent(35) && exams.length > 0 ? pick(exams) : usual;
}

type Story = Omit<AdmissionCase, 'title' | 'headline' | 'teaser' | 'tags'>;

const SPECIALS: [string, (story: Story) => boolean][] = [
  ['双非逆袭', ({ home, programme }) => home.tier === '普通本科' && programme.university.qs <= 100],
  ['低分高录', ({ gpa, programme }) => gpa < programme.average],
  ['免语言录取', ({ exam }) => !exam],
];

function tagsOf(story: Story): CaseTag[] {
  const { region, groups } = story.programme.university;
  return [
    ...groups.map((name) => ({ id: UNIVERSITY_GROUPS.indexOf(name) + 1, name })),
    ...SPECIALS.map(([name, isSo], index) => ({ id: 11 + index, name, isSo }))
      .filter(({ isSo }) => isSo(story))
      .map(({ id, name }) => ({ id, name })),
    { id: 100 + region.id, name: `${region.name}硕士` },
  ];
}

/** Several ways to tell the same kind of news, or a list of it reads like a form. */
function texts(
  { programme, home, homeMajor, gpa, exam, experiences, student }: Story,
  index: number,
) {
  const { university, direction, cname, average } = programme;
  const who = `${CALLED[home.tier] ?? home.tier}${homeMajor}`;
  const score = Math.round(gpa);
  const [experience = ''] = experiences;
  return {
    title: nth(
      [
        `${who}专业，均分${score}，获${university.name}${cname}录取`,
        `${home.name}均分${score}，${student}收到${university.name}${direction.name}offer`,
        `${homeMajor}背景申请${direction.name}：${university.name}录取复盘`,
        `${experience}，${who}拿下${university.name}${cname}`,
        `${score}分能申${university.name}吗？${home.name}${student}的${direction.name}申请`,
      ],
      index,
    ),
    headline: nth(
      [
        `恭喜${student}斩获${university.name}${direction.name}offer`,
        `${who}成功上岸${university.name}`,
        `${university.name}${cname}录取到手`,
        `均分${score}圆梦${university.name}`,
      ],
      index,
    ),
    teaser: nth(
      [
        `${who}背景，申请${university.name}之前我做了这三件事`,
        exam
          ? `${exam.name}${exam.score}，${university.name}的语言要求其实这样算`
          : `没有语言成绩，也先拿到了${university.name}的录取`,
        `${experience}，面试官围着它问了二十分钟`,
        `${score}分申请${university.name}，比往年录取${score >= average ? '高' : '低'}一点，文书怎么加分`,
        `${direction.name}方向投了六所，最后为什么选${university.city}`,
        `从递交到录取，${university.name}的等待日记`,
      ],
      index,
    ),
  };
}

/** The programmes of some cases, by their ids: the first programme has cases of its own. */
const FIXED_PROGRAMMES: Record<number, number> = { 1: 1, 3: 50, 4: 120, 5: 1, 6: 1, 9: 1 };

/** With these the first results board has enough cases to scroll. */
const OF_FIRST_COLLEGE = [31, 32, 33, 34];

/** The offers of one student. */
export const SAME_STUDENT = [1, 3, 4];

const withOneStudent = (story: Story): Story =>
  SAME_STUDENT.includes(story.id)
    ? {
        ...story,
        student: '萧同学',
        home: nth(HOME_UNIVERSITIES, 5),
        homeMajor: '经济学',
        gpa: 88,
        exam: { name: '雅思', score: 7 },
        experiences: ['券商行业研究实习3个月', '商业案例大赛全国二等奖', '大学生创业项目负责人'],
        isFresh: true,
      }
    : story;

export const CASES: AdmissionCase[] = Array.from({ length: COUNT }, (_, index) => {
  const roll = dice(`case ${index}`);
  const { pick, percent, between } = roll;
  const drawn = pick(percent(60) ? POPULAR : PROGRAMMES);
  const programme = PROGRAMMES.find(({ id }) => id === FIXED_PROGRAMMES[COUNT - index]) ?? drawn;
  const { university, direction, average } = programme;
  const isFromAbroad = percent(7);
  const isKnown = percent(strictnessOf(programme) >= 86 ? 75 : 20);
  const homes = isFromAbroad ? HOME_UNIVERSITIES_ABROAD : isKnown ? KNOWN : HOME_UNIVERSITIES;
  const home = pick(OF_FIRST_COLLEGE.includes(COUNT - index) ? KNOWN.slice(0, 1) : homes);
  const homeMajor = pick(direction.studyClass.homeMajors);
  const gpa = Math.min(95, average + (HARDER[home.tier] ?? 0) + between(0, 40) / 10);
  const experiences = (EXPERIENCES[direction.studyClass.name] ?? '').split(' ');
  const nearby = LEAD_ADVISERS.filter(({ regions }) => regions.includes(university.region.name));
  const experts = nearby.filter(({ classes }) => classes.includes(direction.studyClass.name));
  // Dense of late, thin three years back.
  const publishedAt = daysAgo((index / COUNT) ** 2 * 1_000 + 0.1);
  const story = withOneStudent({
    id: COUNT - index,
    student: `${pick(SURNAMES)}同学`,
    programme,
    home,
    homeMajor,
    gpa: Math.round(gpa * 10) / 10,
    exam: examFor(programme, homeMajor, roll),
    experiences: [...new Set([pick(experiences), pick(experiences)])],
    isFresh: percent(80),
    publishedAt,
    season: seasonOf(publishedAt),
    adviser: pick(experts.length > 0 ? experts : nearby),
  });
  return { ...story, ...texts(story, index), tags: tagsOf(story) };
});

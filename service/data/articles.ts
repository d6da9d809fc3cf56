import { STUDENT_STORIES } from '../../src/features/research/courses/studentStories.ts';
import { contentUrl } from '../hosts.ts';
import { type Adviser, LEAD_ADVISERS } from './advisers.ts';
import { daysAgo, seasonOf } from './calendar.ts';
import { CASES } from './cases.ts';
import { dice, nth } from './dice.ts';
import { GUIDES } from './guides.ts';
import { PROGRAMMES, type Programme } from './programmes.ts';
import { UNIVERSITIES } from './universities.ts';
import { WRITTEN } from './writtenArticles.ts';

export type ArticleCategory = { id: number; name: string };

export type Article = {
  id: number;
  category: ArticleCategory;
  title: string;
  abstract: string;
  paragraphs: string[];
  cover: string;
  /** Nobody: the service itself. */
  author?: Adviser;
  publishedAt: number;
  reading: number;
  /** How long its film is; none has any other text. */
  video?: { seconds: number; isPortrait: boolean };
  /** Only signed clients read it whole. */
  isReserved: boolean;
  /** The admission case that it stands for. */
  caseId?: number;
  /** What it is about, and with it that programme's university. */
  programme?: Programme;
};

type Story = Pick<Article, 'title' | 'abstract' | 'paragraphs' | 'cover' | 'caseId' | 'programme'>;

type Writer = (programme: Programme) => { titles: string[]; paragraphs: string[] };

const season = seasonOf(Date.now());
const wan = (yuan: number) => `${Math.round(yuan / 1_000) / 10}万元`;

/** Each category writes about one programme: the title that is due, and its paragraphs. */
const WRITERS: Record<string, Writer> = {
  申请攻略: ({ university: { name }, direction, cname, months, average }) => ({
    titles: [
      `${name}${season}年${cname}申请全攻略`,
      `想去${name}读${direction.name}？这份时间表请收好`,
      `申请${name}${direction.name}方向，材料清单一次说清`,
      `${name}面试问了什么？三位${direction.name}同学的回忆`,
      `均分${average}申${name}，文书应该突出什么`,
    ],
    paragraphs: [
      `${name}的${cname}学制${months}个月，从往年录取看，均分${average + 2}以上更稳妥。名额多在前两批发出，材料齐了就尽早递交。`,
      '大三下学期确定方向并考出语言成绩，暑假写完个人陈述和简历，9月起陆续递交，是比较从容的节奏。',
      `个人陈述不必罗列所有经历。选两三段与${direction.name}最相关的讲深讲透，说明它们怎样把你带到这个项目。`,
      '推荐信至少提前一个月联系老师，附上简历和成绩单，老师才写得出细节。',
    ],
  }),
  院校解析: ({ university: { name, ename, city, qs, highlight }, direction, school }) => ({
    titles: [
      `一文看懂${name}：排名、优势与录取偏好`,
      `${name}的${direction.name}强在哪里`,
      `走进${name}：在${city}读书是什么体验`,
      `${name}值得去吗？在读学生说了四个优点和两个缺点`,
      `${name}：${highlight}`,
    ],
    paragraphs: [
      `${name}（${ename}）坐落于${city}，最新QS世界大学排名第${qs}位。`,
      `${school}的课程重视小组项目和案例讨论，平时作业占比不低，期末压力反而分散。`,
      `选校时别只看总排名：把课程表、实习安排和毕业去向放在一起比较，更能看出${direction.name}方向是否适合你。`,
    ],
  }),
  专业解读: ({ university: { name }, direction, cname, ename }) => ({
    titles: [
      `${direction.name}专业学什么？以${name}为例`,
      `跨专业申请${direction.name}，${name}看重哪些背景`,
      `读懂${name}${cname}的课程设置`,
      `${name}${direction.name}的选修课，学长最推荐这三门`,
      `本科没学过${direction.name}，能申${name}吗`,
    ],
    paragraphs: [
      `${cname}（${ename}）面向希望系统学习${direction.name}的学生，课程由必修课、选修课和毕业论文或项目组成。`,
      `本科专业不同也能申请，但最好有相关课程或实习证明兴趣。${direction.studyClass.homeMajors.slice(0, 3).join('、')}背景的学生在往年录取中最多。`,
      '入学前可以先补上先修课，网络公开课的证书也能放进材料。',
    ],
  }),
  签证入学: ({ university: { name, region } }) => ({
    titles: [
      `拿到${name}录取后，${region.name}学生签证怎么办`,
      `${name}换无条件录取需要哪些材料`,
      `${name}确认入学的五个步骤`,
      `${name}${season}年开学日期与注册安排`,
      `去${name}之前，这些公证和认证要先做`,
    ],
    paragraphs: [
      `收到${name}的录取后，先核对姓名、专业和开学日期，再按邮件里的期限缴纳押金。`,
      `${region.name}的学生签证需要录取证明、资金证明和有效护照。资金证明通常有存期要求，请提前准备。`,
      '毕业证、学位证和最终成绩单拿到后尽快上传，学校审核一般需要两到三周。',
    ],
  }),
  语言考试: ({ university: { name }, direction, languages: { ielts = 6.5, toefl = 92 } }) => ({
    titles: [
      `${name}${direction.name}方向要求雅思多少分`,
      `雅思考到${ielts}分要多久？写给想去${name}的同学`,
      `语言成绩还没够，能先申请${name}吗`,
      `${name}的语言班怎么申请，读完还要再考吗`,
      `雅思还是托福？${name}两种成绩的录取对比`,
    ],
    paragraphs: [
      `${name}${direction.name}方向目前要求雅思总分${ielts}，或托福${toefl}分，小分另有规定，以学校官网为准。`,
      '从6分提高到6.5分，每天两小时大约需要两三个月。先用一套真题找到最弱的一项，再把一半时间留给它。',
      '多数学校接受先递交申请、后补语言成绩，但截止日期要看清楚。',
    ],
  }),
  留学费用: ({ university: { name, city, region }, cname, feeYuan }) => ({
    titles: [
      `在${name}读硕士要花多少钱`,
      `${name}${cname}费用清单`,
      `预算有限，怎样读${name}`,
      `${city}房租涨了吗？${name}学生的真实账单`,
      `${name}有哪些奖学金，截止日期是哪天`,
    ],
    paragraphs: [
      `${name}的${cname}全程学费约合人民币${wan(feeYuan)}。`,
      `在${city}生活，住宿、吃饭和交通一年约${wan(region.living * region.yuan)}，合租能省下不少。`,
      '奖学金往往和入学申请同时截止。早申请、材料完整，机会更大。',
    ],
  }),
  留学生活: ({ university: { name, city } }) => ({
    titles: [
      `初到${city}：${name}新生的第一周`,
      `${name}学生租房指南`,
      `去${name}的行李清单`,
      `${name}食堂、超市和中餐馆测评`,
      `周末去哪儿？${name}周边一日往返路线`,
    ],
    paragraphs: [
      `到${city}的第一周，先办好入住、报到、银行卡和电话卡，其余都可以慢慢来。`,
      '校内宿舍申请越早选择越多。校外租房请看房后再付定金，并保留合同和转账记录。',
      `开学周的社团招新值得一去，${name}的很多同学就是在那里找到第一批朋友的。`,
    ],
  }),
  实习就业: ({ university: { name, region }, direction }) => ({
    titles: [
      `${name}${direction.name}专业毕业后能做什么`,
      `${name}${direction.name}专业的学生怎样找实习`,
      `留学回国求职时间线：${name}毕业生的经验`,
      `${name}就业中心的一对一辅导怎么约`,
      `投了八十份简历之后，${name}毕业生学到的事`,
    ],
    paragraphs: [
      `${direction.name}方向的毕业生多去企业的专业岗位，也有一部分继续读博。`,
      `想在${region.name}实习，开学第一个月就要改好简历：热门岗位常在秋天截止。学校的就业中心可以预约一对一修改。`,
      '计划回国的同学请留意秋招。它从8月开始，往往比毕业早一年。',
    ],
  }),
};

const CASE_CATEGORY = '录取案例';

export const ARTICLE_CATEGORIES: ArticleCategory[] = [...Object.keys(WRITERS), CASE_CATEGORY].map(
  (name, index) => ({ id: 12 + index, name }),
);

/** Articles in each category. */
const COUNT = 60;

const BEST_FIRST = [...UNIVERSITIES].sort((one, other) => one.qs - other.qs);

/** Steps through the universities in an order of their own: 7 shares no factor with their number. */
const universityAt = (place: number) => nth(BEST_FIRST, place * 7);

function caseStory(place: number): Story {
  const { id, teaser, title, programme } = nth(CASES, place * 3);
  const { cover } = programme.university;
  return { title: teaser, abstract: title, paragraphs: [title], cover, caseId: id };
}

/** Guides and universities take turns until there are no more guides. */
function storyOf(category: ArticleCategory, place: number): Story {
  const write = WRITERS[category.name];
  if (!write) return caseStory(place);
  const guides = GUIDES.filter((guide) => guide.category === category.name);
  const guide = place % 2 === 0 ? guides[place / 2] : undefined;
  const university = universityAt(place + category.id * 5);
  const { pick } = dice(`${category.name} ${place}`);
  const programme = pick(PROGRAMMES.filter((one) => one.university === university));
  const { titles, paragraphs } = write(programme);
  if (guide) {
    const { title, abstract } = guide;
    const cover = contentUrl(`cover/750x500/${category.name} ${place}.png`);
    return { title, abstract, paragraphs: [abstract, ...paragraphs.slice(1)], cover };
  }
  const cover = contentUrl(`campus/750x500/${university.name} ${place}.png`);
  return {
    title: nth(titles, place),
    abstract: paragraphs.slice(0, 2).join(''),
    paragraphs,
    cover,
    programme,
  };
}

const TOTAL = ARTICLE_CATEGORIES.length * COUNT;

/** The categories take turns. */
const FEED: Article[] = Array.from({ length: TOTAL }, (_, index) => {
  const { pick, percent, between } = dice(`article ${index}`);
  const category = nth(ARTICLE_CATEGORIES, index);
  const story = storyOf(category, Math.floor(index / ARTICLE_CATEGORIES.length));
  const isVideo = !story.caseId && percent(12);
  return {
    id: TOTAL - index,
    category,
    ...story,
    author: percent(60) ? pick(LEAD_ADVISERS) : undefined,
    publishedAt: daysAgo(index * 0.3 + 0.02),
    reading: between(180, 9_000) * (percent(15) ? 4 : 1),
    video: isVideo ? { seconds: between(50, 900), isPortrait: percent(40) } : undefined,
    isReserved: percent(6),
  };
});

/** The first university has pages of lectures and articles, a third of them on its first programme. */
const FIRST_ONES = PROGRAMMES.filter(({ university }) => university.id === 1);
const ARCHIVED = [
  ...Array.from({ length: 48 }, (_, place) => ({
    programme: nth(FIRST_ONES, place % 3 === 0 ? 0 : place),
    isVideo: place < 24,
  })),
  // These get lectures enough for a strip.
  ...PROGRAMMES.filter(({ university }) => [18, 28].includes(university.id)).map((programme) => ({
    programme,
    isVideo: true,
  })),
];

const ARCHIVE: Article[] = ARCHIVED.map(({ programme, isVideo }, place) => {
  const category = nth(ARTICLE_CATEGORIES, place % (ARTICLE_CATEGORIES.length - 1));
  const { titles = [], paragraphs = [] } = WRITERS[category.name]?.(programme) ?? {};
  const { pick, between } = dice(`archived article ${place}`);
  return {
    id: TOTAL + 1 + place,
    category,
    title: nth(titles, place),
    abstract: paragraphs.slice(0, 2).join(''),
    paragraphs,
    cover: contentUrl(`campus/750x500/${programme.university.name} 往期${place}.png`),
    programme,
    // The first consultant has more than a page of articles.
    author: nth([pick(LEAD_ADVISERS), ...LEAD_ADVISERS], place % 6 === 5 ? 1 : 0),
    publishedAt: daysAgo(TOTAL * 0.3 + place * 2),
    reading: between(180, 9_000),
    video: isVideo ? { seconds: between(300, 2_400), isPortrait: false } : undefined,
    isReserved: false,
  };
});

/** The first few keep their place and their readers, and nothing else. */
function withWritten(article: Article): Article {
  const { id, publishedAt, reading } = article;
  const written = WRITTEN[id - 1];
  if (!written) return article;
  const { title, abstract, cover, video, paragraphs = [abstract], isReserved = false } = written;
  return {
    ...{ id, publishedAt, reading, title, abstract, cover, video, paragraphs, isReserved },
    category: ARTICLE_CATEGORIES.find(({ name }) => name === written.category) ?? article.category,
    author: LEAD_ADVISERS.find((adviser) => adviser.id === written.adviserId),
  };
}

/** The app knows these by their ids. */
const STORIES: Article[] = STUDENT_STORIES.map(({ id, name, project, bg, des }, place) => ({
  id,
  category: nth(ARTICLE_CATEGORIES, 0),
  title: bg,
  abstract: des,
  paragraphs: [`${name}参加了“${project}”项目，下面是这位同学的自述。`, des],
  cover: contentUrl(`cover/750x500/专业解读 ${name}.png`),
  publishedAt: daysAgo(900 + place),
  reading: 1_200 + place * 317,
  isReserved: false,
}));

/** Newest first. */
export const ARTICLES = [...FEED.map(withWritten), ...ARCHIVE, ...STORIES];

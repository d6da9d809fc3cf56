import { contentUrl } from '../hosts.ts';

/** An article that wasn't put together from a programme's facts. */
type Written = {
  category: string;
  title: string;
  abstract: string;
  cover: string;
  adviserId?: number;
  video?: { seconds: number; isPortrait: boolean };
  isReserved?: boolean;
  /** What its own page has beside the usual. Without `content` the body is made of `paragraphs`. */
  page: Record<string, unknown>;
  paragraphs?: string[];
};

const site = (path: string) => `${process.env.EXPO_PUBLIC_MAIN_SITE}/${path}`;
const link = (path: string, text: string) => `<a href="${site(path)}">${text}</a>`;
const inApp = (address: string, text: string) => `<a href="pathar://${address}">${text}</a>`;
const topic = (id: number, text: string) =>
  `<li><a href="${site('topics')}" data-item-app="pathar://featurepage?topic_id=${id}">${text}</a></li>`;
const picture = (path: string) => `<p><img src="${contentUrl(path)}?v=1&amp;from=editor"></p>`;
/** As the server sends it: not encoded. */
const attachment = (name: string) => decodeURI(contentUrl(`attachments/0412name-${name}`));

const YEAR_PLAN = `
<p contenteditable="true">每年九月，总有同学问我：现在开始还来得及吗？答案多半是来得及，只是顺序不能乱。这篇文章把英国硕士申请的一整年拆成五步，每一步都附上可以马上打开的资料。</p>
<p>&nbsp;</p>
<p>&nbsp;</p>
<p>&nbsp;</p>
${picture('campus/750x420/帝国理工学院.png')}
<h2>第一步：三月到五月，定方向</h2>
<p>先别看排名，先看课程表。以${link('univ_1', '帝国理工学院')}为例，同一个学院里名字相近的两个项目，必修课可能只有一门重合。打开${link('majr_1?from=article', '一个具体的专业')}，把必修课、学制和学费抄在一张表里，比较五六个之后，你会很清楚自己想学什么。</p>
<p>方向定下来，再回头看自己的成绩单：相关课程的分数往往比总均分更受重视。</p>
<h2>第二步：六月到八月，补背景</h2>
<p>暑假是最后一段整块的时间。语言成绩、一段实习或科研，最多选两件认真做完。不知道从哪里入手，可以看看${link('course', '背景提升项目')}，或者先听一节${link('course_9', '文书写作公开课')}。</p>
<p><img data-role="div" src="${contentUrl('orv-app/article/divider.png')}"></p>
<h2>第三步：九月，排出选校名单</h2>
<p>冲刺、主申、保底各两到三所。判断档位最可靠的办法，是找背景和你相近的人：这是${link('newst_1', '一位学长的录取案例')}，这是${link('adviseroffer_5', '我去年带过的同学')}。${link('achievement_1', '本科院校的录取榜')}也能告诉你，同校的人都去了哪里。</p>
<ul>${topic(1, '专题：QS百强名校，一次看全')}${topic(2, '专题：一年就能毕业的硕士专业')}${topic(3, '专题：双非背景拿到的百强录取')}</ul>
${picture('campus/750x420/爱丁堡大学.png')}
<h2>第四步：十月到十二月，递交</h2>
<p>多数学校先到先得，材料齐了就交。下面这段短片演示了网申系统里最容易填错的几处。</p>
<div class="custom-alipay-video" data-src="${contentUrl('clips/landscape.mp4')}"></div>
<p class="note">&nbsp;</p>
<p>递交之后记得核对推荐人是否收到了邮件。学校的官方说明可以读${link('article_2', '这篇招生问答')}，文书的写法我在${link('adviserarticle_4', '另一篇文章')}里讲得更细。</p>
<section class="orv-article-template-17" data-url="${site('about')}">在小程序里领取完整的材料清单</section>
<h2>第五步：来年春天，做决定</h2>
<p>录取陆续到来，押金的期限也跟着来了。把每封录取信的条件和截止日期记进日历，再比较城市、费用和毕业去向。</p>
${picture('cover/750x500/申请攻略 一年五步.png')}
<p>拿不定主意，欢迎${link('adviser_1', '来找我聊聊')}，也可以先${link('about', '了解我们的服务')}。祝你申请顺利。</p>
<p>${inApp('consultantmarketing?id=1&amp;t=1001', '了解老师')}　${inApp('clue?id=1', '预约咨询')}</p>`;

const ADMISSIONS_TALK = `
<h1>招生办公室答疑</h1>
<p>开放日上，同学们问得最多的是<strong>成绩要求</strong>和<strong>申请轮次</strong>。我们把回答整理如下，<span style="text-decoration:underline;">各项目以官网公布的要求为准</span>。</p>
<h4>我们看重什么</h4>
<ol><li>相关课程的成绩</li><li>对所选方向的理解</li><li>两封具体的推荐信</li></ol>
<blockquote>我们想看到的不是你做过多少事，而是你从其中一件事里学到了什么。</blockquote>
<p><img src="${contentUrl('campus/750x420/帝国理工学院 图书馆.png')}?v=1&amp;from=editor" width="100%"></p>
<p class="h1">申请分几轮</p>
<ul><li>第一轮：十月中旬截止</li><li>第二轮：一月上旬截止</li><li>第三轮：三月下旬，视余下名额而定</li></ul>
<p><img src="${contentUrl('campus/750x420/帝国理工学院 实验楼.png')}"></p>
<p>全部项目见${link('univ_1', '学校主页')}。</p>
<h6>整理自秋季线上开放日</h6>
<p class="h6">转载请注明出处</p>`;

/** By id, from 1 on. */
export const WRITTEN: Written[] = [
  {
    category: '申请攻略',
    title: '英国硕士申请这一年：从定方向到交押金的五个步骤',
    abstract: '把一整年拆成五步，每一步该做完什么、去哪里查，一篇讲清楚。',
    cover: contentUrl('cover/750x500/申请攻略 一年五步.png'),
    adviserId: 1,
    page: {
      is_new: 1,
      content: YEAR_PLAN,
      file_list: attachment('英国硕士申请时间表.pdf'),
      down_file_num: 1_286,
      down_file_right: 1,
    },
  },
  {
    category: '院校解析',
    title: '帝国理工学院招生问答：成绩、轮次与推荐信',
    abstract: '开放日上问得最多的问题，招生办公室一次答完。',
    cover: contentUrl('campus/750x500/帝国理工学院 开放日.png'),
    video: { seconds: 12, isPortrait: false },
    page: {
      is_new: 0,
      content: ADMISSIONS_TALK,
      author: {
        id: 101,
        userid: 1,
        type: 3,
        name: '帝国理工学院',
        avatar: contentUrl('emblem/200x200/Imperial.png'),
      },
      head_img: contentUrl('masthead/750x300/线上开放日 招生官现场答疑.png'),
      bottom_img: contentUrl('masthead/750x300/关注学校 不错过每一轮截止.png'),
      file_list: attachment('开放日问答实录.pdf'),
      down_file_num: 342,
    },
  },
  {
    category: '签证入学',
    title: '学生签证材料清单更新了',
    abstract: '资金证明的存期不变，金额有所上调。',
    cover: contentUrl('cover/750x500/签证入学 材料清单.png'),
    page: {
      is_new: 1,
      content: '<p>资金证明的存期不变，金额有所上调。递签前请对照附件逐项核对。</p>',
      media_origin: '留学签证通讯',
      media_originurl: site('about'),
      file_list: attachment('签证材料清单.txt'),
      down_file_num: 87,
    },
  },
  {
    category: '申请攻略',
    title: '个人陈述逐段精讲：一份录取文书是怎样改出来的',
    abstract: '从初稿到定稿改了六遍，每一遍改了什么，为什么这样改。',
    cover: contentUrl('cover/750x500/申请攻略 文书精讲.png'),
    adviserId: 5,
    isReserved: true,
    paragraphs: [
      '这份文书的初稿有一千四百词，写了七段经历。第一遍修改只做了一件事：删到只剩三段，每一段都能回答“为什么是这个专业”。',
      '第二遍改开头。原来的第一句是一句名言，改后是作者在实习时遇到的一个具体问题，招生官读到第三行就知道她想学什么。',
      '第三、四遍补细节：用了什么方法，得到什么结果，哪里还做不到。做不到的地方，正是申请这个项目的理由。',
      '最后两遍只管语言。把长句拆开，把形容词换成数字，再请一位不懂这个专业的朋友读一遍。',
    ],
    page: { is_new: 1 },
  },
  {
    category: '申请攻略',
    title: '三分钟模拟面试：自我介绍这样说',
    abstract: '顾问示范一遍，再逐句拆给你看。',
    cover: contentUrl('cover/750x500/申请攻略 模拟面试.png'),
    adviserId: 3,
    video: { seconds: 12, isPortrait: true },
    isReserved: true,
    paragraphs: [
      '自我介绍只需要三句话：我是谁，我做过的最相关的一件事，我为什么坐在这里。',
      '看完示范，请对着镜头自己说一遍，控制在一分钟以内。回看时留意语速和眼神。',
    ],
    page: { is_new: 1 },
  },
];

/*
 * Draws the pictures for the internship and competition libraries, the service page and the
 * research pages. Helpers return fragments, and `svg` closes them into a document; `cardPicture`,
 * `paper`, `banner` and `badge` are layouts built on top of that. All fixed pictures are made once
 * as the module loads, and `enhancementPictureAt` merely looks them up. The three drawings in
 * `ENHANCEMENT_DRAWINGS` are made per name instead and come without an outer `svg` element.
 */
import { dice } from '../data/dice.ts';
import { table } from '../data/table.ts';
import { type Drawing, ground } from './Drawing.ts';
import { glyph } from './glyph.ts';

const BLUE = '#254AE8';
const NAVY = '#14295C';
const GREY = '#5F6B82';
const PALE = '#F0F4FF';
const WHITE = '#FFFFFF';

/**
 * Start and end colour of a gradient. White words and icons lie on top, so a new pair has to be
 * dark enough at both ends.
 */
const PAIRS = [
  ['#1B3FBF', '#4C8BFF'],
  ['#0B6B66', '#2FB39B'],
  ['#4A2FB5', '#8D6BF0'],
  ['#B4491F', '#F09A4A'],
  ['#14295C', '#3F6BB5'],
] as const;

/**
 * Coordinates stay in `viewBox` units while the stated size is three times as large, so a picture
 * used at its natural size has pixels to spare. Rounding the height clears the fraction left by
 * heights such as 6199 / 3.
 */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${Math.round(height * 3)}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${content}</svg>`;

/**
 * Runs corner to corner by default; `x2="0" y2="1"` turns it downwards and `x2="1"` leaves it
 * sideways. The fixed id allows one fade per picture, and whoever adds it must also paint
 * something with `url(#fade)`.
 */
const fade = (from: string, to: string, towards = 'x2="1" y2="1"') =>
  `<linearGradient id="fade" ${towards}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

const BOLD = 'font-weight="700"';
const MIDDLE = 'text-anchor="middle"';

/**
 * `y` is the middle of the line, not its baseline. `looks` are whole attributes, and text is
 * inserted as markup, which is what lets `libraryTitle` pass a `tspan` inside it.
 */
const words = (
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  ...looks: string[]
) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" dominant-baseline="central" ${looks.join(' ')}>${text}</text>`;

/**
 * `x` and `y` are the top left corner, so a centred icon has to be moved back by half its size.
 */
const icon = (name: string, x: number, y: number, size: number, colour: string, look = '') =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})">${glyph(name, colour, look)}</g>`;

/**
 * `brand`, `prize` and `subject` all ask with the same wording, so the colour choice depends on
 * the name and not on the kind of drawing.
 */
const pairOf = (name: string): readonly [string, string] => dice(`colours of ${name}`).pick(PAIRS);

/** An invented company's mark: its first two characters. */
const brand: Drawing = (name) =>
  `${fade(...pairOf(name))}${box(0, 0, 400, 400, 'url(#fade)')}<circle cx="370" cy="380" r="170" fill="#FFFFFF22"/>
${words([...name].slice(0, 2).join(''), 200, 196, 130, WHITE, BOLD, MIDDLE, 'font-family="sans-serif"')}`;

const prize: Drawing = (name) =>
  `${fade(...pairOf(name))}${box(0, 0, 400, 400, 'url(#fade)')}${icon('trophy', 125, 80, 150, '#FFD98A')}
${words(name, 200, 305, 80, WHITE, BOLD, MIDDLE, 'font-family="sans-serif"')}`;

/** Dark enough for white words over it. The name's first word is a glyph's. */
const subject: Drawing = (name) =>
  `${fade(...pairOf(name))}${ground('url(#fade)')}<g fill="#FFFFFF14"><circle cx="-60" cy="40" r="170"/><circle cx="440" cy="380" r="210"/></g>
<g opacity=".25">${icon(name.split(' ')[0] ?? '', 90, 90, 220, WHITE)}</g>`;

/**
 * All three fill a field of 400 by 400. `brand` writes two characters and `prize` the whole name,
 * which therefore has to be short at size 80. `subject` takes the first word as a glyph's name,
 * and an unknown one leaves just the gradient and circles.
 */
export const ENHANCEMENT_DRAWINGS = { brand, prize, subject };

type Item = { glyph: string; name: string; text: string };

/**
 * The texts below hold one row a line, with cells parted by `|` in the order of these keys.
 */
const items = (text: string): Item[] => table(['glyph', 'name', 'text'], text);

/**
 * The distance from one card's top to the next. It includes a gap of 10, so the visible card is 62
 * high.
 */
const CARD = 72;

/** One card under the other, each with an icon, or with a number where it has none. */
const cards = (list: Item[], x: number, y: number, width: number, fill: string, height = CARD) =>
  list
    .map(({ glyph: mark, name, text }, index) => {
      const top = y + index * height;
      // Half of the visible card, without the gap. For the third card at y = 5, top is 5 + 2 * 72
      // = 149 and the middle is 180.
      const middle = top + (height - 10) / 2;
      // Both kinds share the centre x + 29: the icon starts at 16 and is 26 wide, and the number
      // is anchored in its middle. The fixed leading zero suits lists of up to nine.
      const sign = mark
        ? icon(mark, x + 16, middle - 13, 26, BLUE)
        : words(`0${index + 1}`, x + 29, middle, 22, BLUE, BOLD, MIDDLE);
      return `${box(x, top, width, height - 10, fill, 10)}${sign}${words(name, x + 58, middle - 11, 15, NAVY, BOLD)}${words(text, x + 58, middle + 12, 12, GREY)}`;
    })
    .join('');

/**
 * The picture's height follows from the number of rows. Starting at 5 balances the gap after the
 * last card: three rows of 72 make 216, the last card ends at 211, and 5 remain on either end.
 */
const cardPicture = (width: number, inset: number, text: string, height = CARD) => {
  const list = items(text);
  return svg(width, list.length * height, cards(list, inset, 5, width - 2 * inset, PALE, height));
};

/** A sheet of paper, and beside it what it is good for. */
const paper = (heading: string, points: string[]) =>
  svg(
    327,
    150,
    `${box(0, 0, 327, 150, PALE, 10)}${box(16, 14, 100, 122, WHITE, 4)}${words(heading, 66, 32, 9, NAVY, BOLD, MIDDLE)}
${[48, 58, 68, 78, 88, 98].map((y) => box(26, y, y % 3 === 2 ? 54 : 80, 3, '#D5DCEC', 1.5)).join('')}${icon('stamp', 86, 108, 20, '#E0654F')}
${points.map((point, index) => `${icon('circle-check', 130, 31 + index * 36, 16, BLUE)}${words(point, 152, 39 + index * 36, 12.5, NAVY)}`).join('')}`,
  );

/**
 * The icon is 64 wide and starts 84 from the right edge, which leaves 20 there to match the
 * default `left`. Title and text sit on either side of the middle, so the height can vary.
 */
const banner = (
  width: number,
  height: number,
  title: string,
  text: string,
  mark: string,
  radius = 10,
  left = 20,
) =>
  svg(
    width,
    height,
    `${fade(BLUE, '#5B9BFF')}${box(0, 0, width, height, 'url(#fade)', radius)}<g opacity=".3">${icon(mark, width - 84, height / 2 - 32, 64, WHITE)}</g>
${words(title, left, height / 2 - 13, 21, WHITE, BOLD)}${words(text, left, height / 2 + 17, 12.5, WHITE)}`,
  );

/**
 * Shrinks the words to fit, counting each character as wide as the font size and keeping 4 free on
 * each side. Four characters in 56 would allow 12 and get 11; six in 67.5 get 59.5 / 6, about 9.9.
 */
const badge = (width: number, height: number, text: string, fill: string, ink = WHITE) =>
  svg(
    width,
    height,
    box(0, 0, width, height, fill, 4) +
      words(
        text,
        width / 2,
        height / 2,
        Math.min(11, (width - 8) / text.length),
        ink,
        BOLD,
        MIDDLE,
      ),
  );

/**
 * The `tspan` repeats the central baseline because SVG 1.1 does not hand that property down to
 * children; without it the last character could sit higher than the rest.
 */
const libraryTitle = (name: string) =>
  svg(
    88,
    20,
    words(
      `${name}<tspan fill="#0C32F6" dominant-baseline="central">库</tspan>`,
      0,
      10,
      19,
      '#0F172A',
      'font-weight="800"',
    ),
  );

const libraryGround = (mark: string) =>
  svg(
    375,
    122,
    `${fade('#CFE4FF', WHITE, 'x2="0" y2="1"')}${box(0, 0, 375, 122, 'url(#fade)')}<g opacity=".7">${icon(mark, 190, 10, 76, WHITE)}</g>`,
  );

/**
 * Title, lead and card rows, in the order they appear on the poster. Every added row lengthens its
 * chapter by 76 and takes that much from the closing band.
 */
const SERVICE_CHAPTERS: [string, string, string][] = [
  [
    '我们为你做什么',
    '从定校到入学，每一步都有人负责',
    `
compass | 选校定位 | 参考真实录取案例，排好冲刺、主申与保底
file-text | 文书写作 | 从你的经历里找故事，改到你满意为止
list-checks | 网申递交 | 逐项核对材料，申请账号由你自己保管
messages-square | 面试辅导 | 按院校题库模拟，逐题给出反馈
plane | 签证与行前 | 押金、住宿和签证，按时间表提醒`,
  ],
  [
    '三位老师服务一位学生',
    '分工明确，随时找得到人',
    `
headphones | 咨询顾问 | 了解你的目标，制定整体方案
calendar-days | 规划老师 | 安排标化考试、实习与科研的节奏
brush | 文书老师 | 与你同专业方向，负责全部文书`,
  ],
  [
    '服务流程',
    '进度在 App 里随时可查',
    `
| 免费评估 | 聊清背景和目标，给出初步建议
| 确定方案 | 选定院校与专业，签订服务合同
| 准备材料 | 完成文书、推荐信与成绩证明
| 递交跟进 | 按轮次递交，及时回复学校的邮件
| 确认入学 | 比较录取结果，办理后续手续`,
  ],
  [
    '你可以放心的事',
    '全部写进合同',
    `
coins | 收费透明 | 价格一次说清，没有附加费用
eye | 过程公开 | 每份材料经你确认后才会递交
shield-check | 资料保密 | 未经你同意，不作任何其他用途`,
  ],
];

function servicePoster() {
  // The total height is fixed, not derived from the chapters: 2066.33 units, which `svg` turns
  // into 6199. The chapters have to end above it with room for the closing words.
  const height = 6199 / 3;
  // Where the next chapter starts, moved on inside the `map` below. With 5, 3, 5 and 3 rows it
  // goes from 290 to 776, 1110, 1596 and 1930, so the closing band is about 136 high.
  let top = 290;
  const chapters = SERVICE_CHAPTERS.map(([title, lead, text]) => {
    const list = items(text);
    const chapter = `${words(title, 187.5, top + 22, 22, NAVY, BOLD, MIDDLE)}${words(lead, 187.5, top + 52, 13, GREY, MIDDLE)}${cards(list, 20, top + 78, 335, WHITE, 76)}`;
    // Only after the chapter's markup is built, since that reads `top`. The 106 covers the 78 of
    // headings above the cards and 28 of space below them.
    top += 106 + list.length * 76;
    return chapter;
  });
  // By now `top` is the end of the last chapter, so the closing band and its words hang from it.
  // The pale ground comes first, since it spans the whole poster and would hide what was painted
  // before it.
  return svg(
    375,
    height,
    `${fade(BLUE, '#5B93FF', 'x2="0" y2="1"')}${box(0, 0, 375, height, PALE)}${box(0, 0, 375, 260, 'url(#fade)')}
<g opacity=".14">${icon('graduation-cap', 190, 70, 210, WHITE)}</g>
${words('Orvane留学 · 研究生申请', 28, 50, 14, WHITE)}${words('把申请这件事', 28, 104, 36, WHITE, BOLD)}${words('做得明明白白', 28, 154, 36, WHITE, BOLD)}${words('英国 · 中国香港 · 新加坡 · 澳大利亚 · 美国', 28, 208, 14, WHITE)}
${chapters.join('')}${box(0, top, 375, height - top, BLUE)}
${words('先聊一聊，再做决定', 187.5, top + 52, 22, WHITE, BOLD, MIDDLE)}${words('首次评估免费，顾问一对一解答', 187.5, top + 88, 14, WHITE, MIDDLE)}`,
  );
}

/**
 * A glyph at its own size of 24, shown at 72 through the factor in `svg`.
 */
const mark = (name: string, colour: string) => svg(24, 24, glyph(name, colour));

const LIBRARY = 'orv-mp-taro/new-search';

/**
 * Keys are written with plain slashes, because `enhancementPictureAt` turns the first `%2F` of a
 * path into one before looking here. An unknown path gives undefined.
 */
const PICTURES: Record<string, string> = {
  [`${LIBRARY}/internship-title`]: libraryTitle('实习'),
  [`${LIBRARY}/race-title`]: libraryTitle('竞赛'),
  [`${LIBRARY}/internship/bg`]: libraryGround('briefcase'),
  [`${LIBRARY}/race/bg`]: libraryGround('trophy'),
  [`${LIBRARY}/race/race_will_report`]: badge(56, 18, '即将报名', '#FF8A4C'),
  [`${LIBRARY}/race/race_on_report`]: badge(56, 18, '正在报名', '#22B45C'),
  [`${LIBRARY}/race/race_end_report`]: badge(56, 18, '报名结束', '#A3AAB8'),
  'assets/Internship-exclusive': badge(67.5, 17, '签约学员专属', '#FDF1DC', '#8A5A1B'),
  'assets/compete-time': mark('timer', '#7A7F8A'),

  'orv-mp-taro/service/service-new': servicePoster(),
  'course/share': svg(64, 64, box(0, 0, 64, 64, BLUE) + icon('microscope', 12, 12, 40, WHITE)),
  'mobile/adviser/contact': mark('message-circle', '#2372FF'),
  'assets/project': svg(
    49,
    10,
    words('参与项目', 24.5, 5, 10, '#2372FF', BOLD, MIDDLE, 'letter-spacing="2"'),
  ),
  'assets/bt_contact_btn': svg(
    59,
    60,
    `<circle cx="29.5" cy="26" r="24" fill="#FF8A4C" stroke="${WHITE}" stroke-width="2"/>${icon('headphones', 17.5, 12, 24, WHITE)}${box(1, 41, 57, 18, '#F0642B', 9)}${words('立即咨询', 29.5, 50, 11, WHITE, BOLD, MIDDLE)}`,
  ),
  'assets/bt_ky_1vs1': banner(
    335,
    90,
    '梦校导师一对一科研',
    '定制课题，全程指导，点击了解',
    'microscope',
  ),
  'assets/bt_old_btn': banner(
    355,
    90,
    '更多背景提升项目',
    '线上小班，多个方向，点击查看',
    'rocket',
  ),
  'assets/bt_mentor_head_bg': banner(
    375,
    121,
    '跟着名校导师做研究',
    '名校教授指导 · 国际论文发表 · 名校推荐信',
    'graduation-cap',
    0,
    48, // Narrow phones cut its sides off.
  ),
  // It lies behind a header and again under it, so it changes only from side to side.
  'assets/bt_detail_head_bg': svg(
    375,
    200,
    fade(BLUE, '#4C8BFF', 'x2="1"') + box(0, 0, 375, 200, 'url(#fade)'),
  ),
  'assets/bt_detail_bg_cover': svg(375, 158, box(0, 0, 375, 158, '#0A163859')),
  'assets/bt_case_bg': svg(
    310,
    190,
    `${fade('#E4EDFF', '#F7F9FC')}${box(0, 0, 310, 190, 'url(#fade)')}<g opacity=".7">${icon('award', 230, 14, 84, WHITE)}</g>`,
  ),
  'assets/bt_mentor_icon': mark('circle-check', '#2372FF'),
  'assets/bt_mentor_icon_desc': mark('graduation-cap', '#2372FF'),
  'assets/bt_mentor_icon_major': mark('microscope', '#2372FF'),
  'assets/research_icon_left': svg(
    33,
    30,
    `<g transform="rotate(180 16.5 15)">${icon('quote', 2, 0, 30, '#DCE7FF', 'filled')}</g>`,
  ),
  'assets/research_icon_right': svg(21, 20, icon('quote', 0, 0, 20, '#DCE7FF', 'filled')),
  'assets/bt_detail_advan': cardPicture(
    363,
    18,
    `
user-round | 一对一指导 | 导师每周与你单独讨论，不拼班
target | 定制课题 | 按你的专业基础和申请方向选题
users | 助教陪伴 | 工具和代码上的问题，当天得到解答`,
  ),
  'assets/bt_detail_recommend': paper('Recommendation', [
    '导师根据实际表现撰写',
    '写明你做了什么、做得如何',
    '支持网申系统在线提交',
  ]),
  'pc/img/backgroundup/lunwen2': paper('Research Paper', [
    '由你独立完成并署名',
    '导师逐段批改英文写作',
    '达到要求后指导投稿',
  ]),
  'assets/bt_detail_jzl': cardPicture(
    351,
    12,
    `
file-text | 简历更充实 | 多一段与申请方向相关的研究经历
lightbulb | 文书有细节 | 用亲手做过的事说明你的兴趣
mic | 面试有底气 | 讲得清问题、方法和结论`,
  ),
  'assets/bt_detail_progress': cardPicture(
    327,
    0,
    `
| 开题前 · 匹配导师 | 评估基础，与导师确定研究方向
| 第1至2周 · 文献精读 | 读懂经典论文，写出文献综述
| 第3周 · 确定选题 | 提出研究问题，完成开题报告
| 第4至5周 · 收集数据 | 学习工具，整理出可用的数据
| 第6至8周 · 分析验证 | 每周汇报结果，调整研究方案
| 第9至11周 · 论文写作 | 完成英文初稿，导师逐段批改
| 第12周 · 结题答辩 | 向导师组汇报，获得书面评价
| 结题后 · 投稿与推荐 | 选择合适的会议，准备推荐信`,
    78,
  ),
};

/** The fixed pictures of the two libraries and the research pages, by their paths. One is asked for with "%2F". */
export const enhancementPictureAt = (path: string): string | undefined =>
  PICTURES[path.replace('%2F', '/')];

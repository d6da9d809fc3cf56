/*
 * Draws the pictures of the application calendar, the cost calculator and its tips. Helpers such
 * as box, disc, words and icon return fragments, and svg joins them in painting order, so later
 * ones cover earlier ones. Families of similar pictures come from named, which draws each value of
 * a list and prefixes its name, often with numbers supplied by counted. At load the three groups
 * are flattened into one map from folder and name to finished SVG; a lookup drops leading slashes
 * first and gives undefined for an unknown place.
 */
import { glyph } from './glyph.ts';

const [INK, YELLOW, ORANGE, GREEN, BLUE, WHITE] = [
  '#2F1513',
  '#FFDD55',
  '#FF7A1A',
  '#4CA81E',
  '#2372FF',
  '#FFFFFF',
];

/** The app stretches these to their boxes. */
const svg = (width: number, height: number, ...content: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none" font-family="sans-serif">${content.join('')}</svg>`;

const box = (x: number, y: number, width: number, height: number, corner: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;

const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

/**
 * A shape filled with this shows its gradient only if fade stands in the same picture, and the
 * shared id allows one fade per picture.
 */
const FADE = 'url(#fade)';
const fade = (from: string, to: string) =>
  `<linearGradient id="fade" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** Around the point x, y, as are `icon`s. */
const words = (x: number, y: number, size: number, text: string, fill = INK, weight = 700) =>
  `<text x="${x}" y="${y + size * 0.36}" font-size="${size}" font-weight="${weight}" fill="${fill}" text-anchor="middle">${text}</text>`;

/**
 * Half the size is taken off both coordinates because a glyph is drawn from its top left corner:
 * size 24 at 316, 24 starts at 304, 12.
 */
const icon = (x: number, y: number, size: number, name: string, colour: string) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})">${glyph(name, colour)}</g>`;

/**
 * Turning around the given point keeps the content in place; a bare rotate would swing it around
 * the picture's origin.
 */
const turned = (degrees: number, x: number, y: number, ...content: string[]) =>
  `<g transform="rotate(${degrees} ${x} ${y})">${content.join('')}</g>`;

/** Words over a stroke of a marker pen. */
function heading(width: number, height: number, size: number, text: string, pen = YELLOW) {
  // The stroke stops before a full-width question mark, though the words are centred with it. Each
  // character counts as one font size wide, which suits Chinese text. For seven characters of size
  // 18 ending in the mark, in a width of 260, the words span 67 to 193 and the stroke 65 to 177.
  const length = text.replace('？', '').length * size;
  const stroke = box(
    (width - text.length * size) / 2 - 2,
    height / 2 + size * 0.15,
    length + 4,
    size * 0.42,
    size * 0.21,
    pen,
  );
  // The stroke goes first so that it lies beneath the words.
  return svg(width, height, stroke, words(width / 2, height / 2, size, text));
}

const plain = (name: string, colour: string) => svg(24, 24, glyph(name, colour));
const onDisc = (name: string, colour: string) =>
  svg(30, 30, disc(15, 15, 15, colour), icon(15, 15, 17, name, WHITE));
const plate = (width: number, height: number, corner: number, from: string, to = from) =>
  svg(width, height, fade(from, to), box(0, 0, width, height, corner, FADE));
/** Round only at its foot. */
const sheet = (height: number) => svg(355, height, box(0, -20, 355, height + 20, 14, WHITE));
/**
 * Returns one joined fragment rather than a picture, so a coin can be passed to svg or sky like
 * any other shape. The smaller disc leaves a darker rim.
 */
const coin = (x: number, y: number, radius: number) =>
  disc(x, y, radius, '#FFB324') +
  disc(x, y, radius * 0.78, '#FFD04D') +
  words(x, y, radius, '¥', '#C96A00');
/**
 * Whatever is passed in more is painted last, above the ground and the two translucent discs.
 */
const sky = (height: number, ...more: string[]) =>
  svg(
    375,
    height,
    fade('#FFE27A', '#FFF8E3'),
    box(0, 0, 375, height, 0, FADE),
    disc(350, 60, 110, '#FFFFFF38'),
    disc(10, 190, 70, '#FFFFFF26'),
    ...more,
  );

/**
 * With the prefix "icon-2-", the entry sheke: 'scale' becomes icon-2-sheke holding the drawn
 * picture. The results are spread into larger objects, where a later entry of the same name
 * silently replaces an earlier one; families that share a prefix therefore need distinct names.
 */
const named = <Value>(
  entries: Record<string, Value>,
  draw: (value: Value) => string,
  prefix: string,
) =>
  Object.fromEntries(Object.entries(entries).map(([name, value]) => [prefix + name, draw(value)]));
/**
 * Numbers start at 1, so "Q1 Q2" becomes { 1: 'Q1', 2: 'Q2' }. A space separates the items and
 * cannot occur inside one.
 */
const counted = (list: string) =>
  Object.fromEntries(list.split(' ').map((one, index) => [index + 1, one]));

const cornerTick = (colour: string) =>
  svg(22, 22, `<path d="M22 0v22H0z" fill="${colour}"/>`, icon(15.5, 15.5, 10, 'check', WHITE));

/**
 * The halo gets its transparency from two digits appended to the colour, so colours here must be
 * written with six hex digits. Names without a colour of their own take the blue.
 */
const typePicture = (name: string) => {
  const colour = { trophy: '#19B8AE', briefcase: '#F2707A' }[name] ?? '#5B8FF9';
  return svg(
    64,
    64,
    disc(34, 28, 30, `${colour}22`),
    turned(10, 34, 26, box(16, 8, 36, 36, 10, colour), icon(34, 26, 22, name, WHITE)),
  );
};

const CALENDAR = {
  ...named(
    counted('rocket alarm-clock messages-square microscope file-badge trophy briefcase'),
    typePicture,
    'type',
  ),
  'calendar-bg': svg(110, 110, icon(55, 55, 84, 'calendar-days', '#F6F9FF')),
  follow: svg(30, 16, box(0, 0, 30, 16, 3, '#FFEBD9'), words(15, 8, 8.5, '已关注', '#E56A00', 600)),
  'icon-select': cornerTick(BLUE),
  'icon-defult-select': cornerTick('#989EAB'),
  'icon-yes': plain('circle-check', BLUE),
  'icon-edit': plain('pencil', BLUE),
  'icon-calendar-collection': svg(
    106,
    102,
    disc(62, 45, 31, '#2372FF1F'),
    disc(62, 43, 26, BLUE),
    icon(62, 40, 26, 'star', WHITE),
    box(27, 60, 70, 20, 10, '#FB801B'),
    words(62, 70, 11, '已关注专业', WHITE, 600),
  ),
};

/**
 * The order fixes the numbers: plane ends up in header-bg-1 and luggage in header-bg-8.
 */
const CARD_ICONS = counted(
  'plane graduation-cap calendar-days house utensils bus gamepad-2 luggage',
);

/**
 * One tab needs three pictures: idle, active and ground. The ground's box is 70 high in a picture
 * of 50, which cuts off its lower rounded corners and leaves a straight edge to join what lies
 * below.
 */
const tab = (name: string, text: string) => ({
  [name]: svg(140, 30, words(70, 15, 14, text, '#8A5A2C', 500)),
  [`${name}_active`]: heading(140, 30, 16, text),
  [`${name}_bg`]: svg(174, 50, box(0, 0, 174, 70, 14, WHITE)),
});

/**
 * Question headings 1 to 7 get their numbers from counted, while 8-1 and 9 are written out because
 * 8-1 does not fit plain counting. Adding a question to the counted list would produce an 8 beside
 * 8-1. The header-bg and result_tips boxes run past the lower edge on purpose of shape: only their
 * upper corners appear round.
 */
const COSTS = {
  result_bg: sky(812),
  title: heading(300, 56, 34, '留学费用计算器', WHITE),
  desc: svg(
    260,
    26,
    box(0, 0, 260, 26, 13, '#FFFFFF99'),
    words(130, 13, 12.5, '回答几个小问题，算出你的专属留学预算', INK, 400),
  ),
  'card-bg': sheet(230),
  'card-bg-long': sheet(720),
  ...named(
    CARD_ICONS,
    (name) =>
      svg(
        355,
        48,
        fade('#FFC933', '#FFE27A'),
        box(0, 10, 355, 60, 14, FADE),
        disc(316, 24, 21, WHITE),
        icon(316, 24, 24, name, ORANGE),
      ),
    'header-bg-',
  ),
  ...named(
    counted('Q1 Q2 Q3 Q4 Q5 Q6 Q7 Q8'),
    (text) => svg(64, 28, box(0, 2, 46, 24, 12, INK), words(23, 14, 14, text, YELLOW)),
    'header-sort-',
  ),
  ...named(
    {
      ...counted(
        '想去哪里留学？ 想去哪座城市？ 想在哪个领域深造？ 这趟留学，你计划多久？ 想住什么样的地方？ 吃饭这件大事，你怎么选？ 日常出行，你的风格是？',
      ),
      '8-1': '课余时间，你怎么过？',
      9: '想走多远看多大的世界？',
    },
    (text) => heading(260, 28, 18, text),
    'header-title-',
  ),
  ...named(
    { shangke: 'briefcase', sheke: 'scale', gongke: 'settings', like: 'microscope' },
    (name) => onDisc(name, ORANGE),
    'icon-2-',
  ),
  ...named(
    {
      xuefei: 'graduation-cap',
      zhusu: 'house',
      yinshi: 'utensils',
      chuxing: 'bus',
      yule: 'gamepad-2',
      lvxing: 'luggage',
    },
    (name) => plain(name, ORANGE),
    'icon-',
  ),
  ...named(
    {
      zhongjie: 'users',
      yuyan: 'languages',
      qianzheng: 'stamp',
      baoxian: 'shield-check',
      tijian: 'stethoscope',
      jipiao: 'plane',
    },
    (name) => plain(name, GREEN),
    'icon-',
  ),

  result_title: heading(188, 49, 30, '我的留学预算', WHITE),
  result_top_bg1: plate(327, 196, 14, WHITE, '#FFFBEE'),
  result_top_bg2: svg(
    347,
    116,
    fade('#FFC21F', '#FFDD55'),
    `<path d="M0 0q174 26 347 0v100q0 16-16 16H16Q0 116 0 100z" fill="${FADE}"/>`,
  ),
  result_top_zongyusuan_1: heading(72, 24, 18, '总预算'),
  result_top_zhi: svg(
    50,
    60,
    turned(-12, 25, 32, box(7, 8, 36, 46, 5, WHITE), icon(25, 31, 26, 'list-checks', '#FFB324')),
  ),
  result_top_ben_1: svg(
    64,
    72,
    turned(10, 32, 36, box(10, 7, 44, 56, 8, ORANGE), icon(32, 35, 32, 'calculator', WHITE)),
    coin(12, 59, 11),
  ),
  result_top_student: plate(157, 76, 12, WHITE, '#FFF0E0'),
  result_top_plan: plate(157, 76, 12, WHITE, '#F0FBE0'),
  result_study_icon: onDisc('graduation-cap', ORANGE),
  result_plan_icon: onDisc('plane', GREEN),
  result_filterArrow: svg(7, 4, `<path d="M0 0h7L3.500 4z" fill="${INK}"/>`),
  result_cost_yellow: plate(347, 70, 14, '#FFE68A'),
  ...tab('study_cost', '留学期间费用'),
  ...tab('plan_cost', '准备与行前费用'),
  result_pk_bg: svg(
    347,
    42,
    fade('#FFDD5599', '#FFDD5511'),
    box(0, 0, 347, 42, 0, FADE),
    icon(320, 21, 22, 'scale', '#FFB324'),
  ),
  result_tips: svg(
    347,
    44,
    fade('#FFE68A', '#FFF6D1'),
    box(0, 0, 347, 64, 14, FADE),
    icon(26, 22, 20, 'lightbulb', ORANGE),
    words(72, 22, 15, '温馨提示'),
  ),
  result_content_1: sheet(300),
  result_tips_icon: svg(12, 12, disc(6, 6, 6, YELLOW), disc(6, 6, 2.5, ORANGE)),
  shengqian_tips: heading(188, 49, 35, '省钱小技巧', WHITE),
};

/** A card to keep: its title, then for each line an icon and the words. */
const checklist = (text: string) => {
  // The parts are divided by a bar with a space on both sides; the first is the title.
  const [title = '', ...lines] = text.split(' | ');
  const rows = lines.map((line, index) => {
    // Only the first two words of a line are used, so advice must not contain a space or its rest
    // would be lost.
    const [name = '', advice = ''] = line.split(' ');
    // Rows stand at 124, 186, 248 and 310, and the fourth box ends at 335. A fifth, centred at
    // 372, would fall outside the 360 high card.
    const y = 124 + index * 62;
    // Since words centres its text, the centre is moved by half the text's width, 7 for each
    // character of size 14. Eight characters are centred at 132 and span 76 to 188, so advice of
    // any length starts at 76.
    return (
      box(20, y - 25, 275, 50, 12, WHITE) +
      icon(50, y, 24, name, ORANGE) +
      words(76 + advice.length * 7, y, 14, advice, INK, 500)
    );
  });
  return svg(
    315,
    360,
    fade('#FFE27A', '#FFF3CF'),
    box(0, 0, 315, 360, 0, FADE),
    disc(290, 10, 70, '#FFFFFF40'),
    words(157, 52, 23, title),
    ...rows,
  );
};

/**
 * Keys may contain slashes: uk/pic-1 ends up at orv-mp-taro/expense/tips/uk/pic-1.
 */
const TIPS = {
  'tips-header': sky(540, coin(300, 104, 34), coin(340, 70, 17), coin(256, 132, 13)),
  ...named(
    {
      'uk/pic-1':
        '英国租房四件事 | calendar-days 宿舍一开放就申请 | calculator 周租乘以合同周数 | file-text 提交证明免市政税 | shield-check 押金存入保护计划',
      'aust/pic-1':
        '澳洲租房四件事 | calculator 周租换算成月租 | bus 沿火车线多看几站 | eye 实地看房再签约 | shield-check 押金交官方托管',
      'sg/pic-1':
        '新加坡租房四问 | file-badge 房东有出租资格吗 | coins 租金包含水电吗 | utensils 可以开火做饭吗 | calendar-days 最短租期有多长',
      'sg/pic-2':
        '狮城省钱的一天 | bus 早上搭校车上课 | utensils 中午在食阁吃饭 | library 下午到图书馆自习 | sprout 傍晚去植物园散步',
      'hk/pic-1':
        '香港平价吃饭指南 | graduation-cap 午饭在大学食堂 | clock 两点半后吃下午茶 | utensils 晚饭来份两餸饭 | coins 收摊前去街市买菜',
      'usa/pic-1':
        '美国选校算总账 | graduation-cap 学费按学分还是学期 | calendar-days 实际要读几个学期 | house 当地房租有多高 | award 有没有奖学金和助教',
      'macao/pic-1':
        '澳门省钱清单 | award 入学时申请奖学金 | house 优先住学校宿舍 | utensils 到居民区吃饭 | bus 乘巴士刷澳门通',
    },
    checklist,
    'tips/',
  ),
};

/**
 * A Map finds only what was put in, whereas a plain object would also answer to inherited names
 * such as "constructor". The as const keeps each pair a tuple, which the Map's constructor
 * requires.
 */
const PICTURES = new Map<string, string>(
  Object.entries({
    'orv-app/calendar': CALENDAR,
    'orv-app/costcalculator': COSTS,
    'orv-mp-taro/expense': TIPS,
  }).flatMap(([folder, pictures]) =>
    Object.entries(pictures).map(([name, drawn]) => [`${folder}/${name}`, drawn] as const),
  ),
);

/** The pictures of the application calendar and the cost calculator. */
export const toolPicture = (place: string) => PICTURES.get(place.replace(/^\/+/, ''));

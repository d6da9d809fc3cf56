/*
 * Makes the books by counting through places and series, and fills pages from a small stock of
 * paragraphs. A page takes four paragraphs in a row and the next page starts three further on, so
 * it opens with the one that closed the page before. Only the page number chooses the text,
 * whichever book is open.
 */
import { dice, nth } from './dice.ts';

/**
 * Keep in step with SERIES: a book's type is the position of its series, counted from 1.
 */
export const BOOK_TYPES = ['申请指南', '院校解析', '文书写作', '行前生活'];

const PLACES = '英国 中国香港 新加坡 澳大利亚 美国 加拿大 欧洲 日本 新西兰 爱尔兰 中国澳门'.split(
  ' ',
);
const SERIES = ['硕士申请全攻略', '名校项目盘点', '文书写作手册', '留学生活指南'];

const CATALOGUE = [
  ['第一章 认识硕士申请', 1, 1],
  ['学制与学位', 2, 1],
  ['申请时间线', 2, 4],
  ['第二章 选校与定位', 1, 7],
  ['读懂录取要求', 2, 8],
  ['冲刺、主申与保底', 2, 10],
  ['第三章 准备材料', 1, 13],
  ['个人陈述与推荐信', 2, 15],
  ['第四章 录取之后', 1, 20],
  ['签证与住宿', 2, 22],
] as const;

/** What the pages of books and documents are filled with. */
const PARAGRAPHS = [
  '申请季开始之前，先把目标写下来：想读什么方向，毕业后想去哪里工作，家里能承担多少预算。这三个答案会替你筛掉大半的选项。',
  '多数项目先到先得，越早递交，剩下的名额越多。建议在开放申请前一个月备齐成绩单、在读证明和两封推荐信。',
  '均分是招生官最先看到的数字，但不是唯一的数字。与目标专业相关的核心课程成绩，往往比总平均分更有说服力。',
  '选校时把项目分成三档，每档两到三个。往年背景相近的录取案例，是判断自己位置最可靠的参照。',
  '个人陈述不是简历的扩写。挑一两段真正改变了你的经历，讲清楚遇到了什么问题，你做了什么，又学到了什么。',
  '语言成绩可以后补的项目不少，但换取正式录取有截止日期。给自己留出至少两次考试的时间，心里会踏实很多。',
  '收到录取后，先核对条件和押金期限，再决定是否接受。签证、住宿和机票都可以从这一天开始倒排。',
];

/** The lines of a page, with an empty one between its paragraphs. */
export const linesOf = (page: number) =>
  [0, 1, 2, 3].flatMap((at) => [
    ...(nth(PARAGRAPHS, page * 3 + at).match(/.{1,21}[，。、：]?/g) ?? []),
    '',
  ]);

/** 1 is long, 2 has four pages and no catalogue, 3 is on paper. */
export const BOOKS = Array.from({ length: 44 }, (_, index) => {
  const id = index + 1;
  const { between } = dice(`book ${id}`);
  // Index 6 gives place 1, 中国香港, and series 2, 文书写作手册, hence type 3.
  const place = nth(PLACES, Math.floor(index / SERIES.length));
  const series = nth(SERIES, index);
  // The catalogue's last entry points to page 22, so a drawn length must not start lower.
  const pages = [24, 4][index] ?? between(22, 40);
  return {
    id,
    place,
    series,
    title: `${place}${series}`,
    type: (index % SERIES.length) + 1,
    isOnPaper: id === 3,
    pages,
    readers: between(300, 9000),
    intro: `写给准备去${place}读硕士的同学。顾问团队根据近三年的录取数据整理，从定位选校讲到行前准备，每一章都附有可以直接照着做的清单。`,
    catalogue: CATALOGUE.filter(() => id !== 2).map(([name, level, page]) => ({
      name,
      level: String(level),
      page,
    })),
  };
});

export type Book = (typeof BOOKS)[number];

/**
 * Accepts digits as text too; what doesn't convert becomes NaN, which equals no id.
 */
export const bookById = (id: unknown) => BOOKS.find((book) => book.id === Number(id));

/*
 * Makes up 46 documents, newest first and four days apart. Type and field come from the position,
 * most prices and the other figures from dice seeded with the id, so they stay the same at each
 * start.
 */
import { dice, nth } from './dice.ts';

export const DOC_TYPES = [
  { id: 1, name: '申请指南', subject: '申请时间规划表' },
  { id: 2, name: '文书范文', subject: '个人陈述范文精选' },
  { id: 3, name: '面试真题', subject: '面试真题与解析' },
  { id: 4, name: '简历模板', subject: '英文简历模板' },
  { id: 5, name: '语言备考', subject: '核心词汇表' },
  { id: 12, name: '签证与行前准备', subject: '行前材料清单' },
];

const FIELDS = '商科 计算机 金融 传媒 教育学 法学 电子工程 数据科学'.split(' ');

const NEWEST = Date.parse('2026-10-01T12:00:00+08:00');

/** 1 is cheap, nobody can pay for 2, 3 is the service's own and free, and the last one is withdrawn. */
export const DOCUMENTS = Array.from({ length: 46 }, (_, index) => {
  const id = index + 1;
  const { between } = dice(`document ${id}`);
  const type = nth(DOC_TYPES, index);
  // The type changes with each document, the field after six: document 8 (index 7) is 文书范文 in 计算机.
  // There are 48 such pairs, so no title repeats.
  const field = nth(FIELDS, Math.floor(index / DOC_TYPES.length));
  return {
    id,
    field,
    title: `${field}硕士${type.subject}（2027版）`,
    type,
    points: [30, 9999, 0][index] ?? between(2, 16) * 5,
    pages: between(8, 30),
    previews: id === 3 ? 0 : 3,
    isOwn: id === 3,
    isWithdrawn: id === 46,
    reads: between(800, 9000),
    sales: between(20, 700),
    uploadedAt: NEWEST - index * 4 * 86_400_000,
    file: id === 4 ? '简历模板（2027）.pdf' : `${id}.pdf`,
  };
});

export type Document = (typeof DOCUMENTS)[number];

/**
 * Takes an id as text too, such as "12"; undefined if none matches.
 */
export const documentById = (id: unknown) =>
  DOCUMENTS.find((document) => document.id === Number(id));

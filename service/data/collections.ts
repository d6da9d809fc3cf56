/*
 * Builds lists from the articles that have no `caseId`: two named collections, and the hot news,
 * which takes the first 37 in the order of ARTICLES.
 */
import { contentUrl } from '../hosts.ts';
import { ARTICLES } from './articles.ts';

const READABLE = ARTICLES.filter(({ caseId }) => !caseId);

const collection = (id: number, name: string, intro: string, category: string, count: number) => {
  const first = READABLE.filter((article) => article.id === 1);
  const others = READABLE.filter((one) => one.id !== 1 && one.category.name === category);
  const img = contentUrl(`cover/200x200/${category} 合集.png`);
  // Article 1 leads either collection, whatever its category; `others` leaves it out, so it can't
  // appear twice.
  return { id, name, intro, img, articles: [...first, ...others].slice(0, count) };
};

/** Articles that the editors have put together. */
export const COLLECTIONS = [
  collection(
    1,
    '申请全攻略',
    '从定方向到交押金，顾问们把每一步的经验都写在了这里。',
    '申请攻略',
    47,
  ),
  collection(2, '行前必读', '拿到录取之后、登上飞机之前，这几篇值得先读。', '签证入学', 8),
];

/** The issues of the hot news, newest first. */
export const HOT_NEWS = READABLE.slice(0, 37);

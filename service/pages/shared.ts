import { html } from 'hono/html';
import { ADVISERS } from '../data/advisers.ts';
import { ARTICLES } from '../data/articles.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { webPage } from './webPage.ts';

/** By the first part of the links that the app copies: a title and a line below. */
const SHARED: Record<string, { id: number; words: [string, string] }[]> = {
  univ: UNIVERSITIES.map(({ id, name, ename }) => ({ id, words: [name, ename] })),
  majr: PROGRAMMES.map(({ id, university, cname, ename }) => ({
    id,
    words: [`${university.name}${cname}`, ename],
  })),
  article: ARTICLES.map(({ id, title, abstract }) => ({ id, words: [title, abstract] })),
  adviser: ADVISERS.map(({ id, name, level, position }) => ({
    id,
    words: [name, `${level}${position}`],
  })),
};

/** What a friend without the app sees of a copied link. */
export function shared(kind: string, id: string) {
  const found = SHARED[kind]?.find((one) => one.id === Number(id));
  if (!found) return undefined;
  const [title, text] = found.words;
  return webPage(
    title,
    html`<h1>${title}</h1><p class="quiet">${text}</p>
<p class="card">在Orvane留学App中可以查看全部内容。</p>`,
  );
}

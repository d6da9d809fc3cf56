import { type Drawing, ground } from './Drawing.ts';
import { glyph } from './glyph.ts';

const GROUNDS = [
  ['#1B4FD8', '#4C9BFF'],
  ['#0E7C72', '#35BFA4'],
  ['#5436C9', '#9A74F5'],
];

/** The wide picture at the top of a topic or an article, named "title subtitle". Its top stays free for a header. */
export const masthead: Drawing = (name) => {
  const [title = '', subtitle = ''] = name.split(' ');
  const [from, to] = GROUNDS[title.charCodeAt(0) % GROUNDS.length] ?? [];
  return `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
${ground('url(#g)')}
<g fill="#FFFFFF" opacity=".1"><circle cx="560" cy="330" r="210"/><circle cx="-200" cy="20" r="150"/></g>
<g transform="translate(400 200) scale(7)" opacity=".22">${glyph('graduation-cap', '#FFFFFF')}</g>
<g fill="#FFFFFF" font-family="sans-serif" text-anchor="middle">
<text x="200" y="226" font-size="50" font-weight="700">${title}</text>
<text x="200" y="284" font-size="28" opacity=".8">${subtitle}</text></g>`;
};

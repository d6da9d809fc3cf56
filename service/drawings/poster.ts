import { campus } from './campus.ts';
import type { Drawing } from './Drawing.ts';

const IN_LINE = 9;

/** A poster to share: its title over a campus. */
export const poster: Drawing = (title) => {
  const lines = title.match(new RegExp(`.{1,${IN_LINE}}`, 'gu')) ?? [];
  const text = lines
    .map((line, index) => `<text x="200" y="${40 + index * 34}">${line}</text>`)
    .join('');
  return `${campus(title)}
<rect x="-300" width="1000" height="${70 + lines.length * 34}" y="-20" fill="#FFFFFF" opacity=".7"/>
<g font-family="sans-serif" font-size="23" font-weight="700" fill="#20304C" text-anchor="middle">${text}</g>`;
};

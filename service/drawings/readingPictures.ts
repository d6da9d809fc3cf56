/*
 * Draws book covers, printed pages, tags and icons as SVG strings, found by a slash-separated
 * place. The helpers wash, line and sign return pieces of markup, and sheet wraps such pieces into
 * one picture, painting them in the order given. Pictures without variable parts are built once
 * when the module loads; those of books, documents, goods and rights are drawn on each call. A
 * place is looked up whole first, and only when that finds nothing does its first segment choose a
 * drawing function.
 */
import { bookById, linesOf } from '../data/books.ts';
import { nth } from '../data/dice.ts';
import { documentById } from '../data/documents.ts';
import { glyph } from './glyph.ts';

const BLUE = '#1890FF';
const WHITE = '#FFFFFF';
const BOLD = 'font-weight="700"';
const CENTRED = 'text-anchor="middle"';

const COVERS = [
  ['#1B4FD8', '#4C9BFF', 'compass'],
  ['#0E7C72', '#35BFA4', 'landmark'],
  ['#5436C9', '#9A74F5', 'scroll-text'],
  ['#D9541E', '#FFA24C', 'plane'],
  ['#22304A', '#52688F', 'graduation-cap'],
] as const;

/**
 * Content is placed in the small units of the viewBox while the stated size is three times that:
 * sheet(90, 123) gives 270 by 369 pixels, yet x still runs from 0 to 90.
 */
const sheet = (width: number, height: number, ...content: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${content.join('')}</svg>`;

/**
 * The gradient id is fixed, so a sheet has room for one wash. Passing the same colour twice gives
 * a flat ground.
 */
const wash = (from: string, to: string, radius = 0) =>
  `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><rect width="100%" height="100%" rx="${radius}" fill="url(#g)"/>`;

const line = (x: number, y: number, size: number, ink: string, text: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${ink}" ${more}>${text}</text>`;

/**
 * Here x and y are the top left corner, and the glyph is taken to be 24 units wide: size 48
 * becomes scale 2.
 */
const sign = (name: string, ink: string, x: number, y: number, size: number, opacity = 1) =>
  `<g opacity="${opacity}" transform="translate(${x} ${y}) scale(${size / 24})">${glyph(name, ink)}</g>`;

const tag = (ground: string, text: string) =>
  sheet(50, 18, wash(ground, ground, 3), line(25, 13, 11, WHITE, text, CENTRED));

/**
 * Text lines sit 24 apart from 116, so sixteen of them end at 476; a seventeenth, at 500, would
 * crowd the page number at 508.
 */
const printedPage = (title: string, heading: string, page: number) =>
  sheet(
    375,
    530,
    wash(WHITE, WHITE),
    line(32, 34, 10, '#9AA0AB', title),
    `<rect x="32" y="58" width="4" height="20" fill="${BLUE}"/>`,
    line(44, 75, 18, '#262626', heading, BOLD),
    ...linesOf(page).map((text, index) => line(32, 116 + index * 24, 14, '#3C4048', text)),
    line(187, 508, 12, '#7A7F8A', `- ${page} -`, CENTRED),
  );

function bookPicture(id: string, name: string) {
  const book = bookById(id);
  if (!book) return undefined;
  // A word such as "cover" turns into NaN and, like 0, falls through to the cover below.
  const page = Number(name);
  if (page) {
    // Relies on the catalogue being in ascending page order: with entries at 1, 9 and 20, page 12
    // takes the one at 9. A page before the first entry falls back to the series.
    const heading = book.catalogue.findLast((entry) => entry.page <= page)?.name;
    return printedPage(book.title, heading ?? book.series, page);
  }
  const [from, to, motif] = nth(COVERS, book.id - 1);
  return sheet(
    90,
    123,
    wash(from, to),
    '<rect width="5" height="123" opacity=".18"/>',
    line(12, 32, 16, WHITE, book.place, BOLD),
    line(12, 48, 10, WHITE, book.series),
    sign(motif, WHITE, 40, 66, 42, 0.4),
    line(12, 115, 6, WHITE, 'Orvane留学'),
  );
}

function documentPicture(id: string, name: string) {
  const document = documentById(id);
  if (!document) return undefined;
  if (Number(name)) return printedPage(document.title, document.type.subject, Number(name));
  const [ink] = nth(COVERS, document.id);
  return sheet(
    65,
    83,
    wash(WHITE, '#F1F4F9'),
    `<rect width="65" height="5" fill="${ink}"/>`,
    line(7, 25, 11, ink, document.field, BOLD),
    line(7, 36, 6.4, '#3C4048', document.type.subject),
    '<path d="M7 47h51M7 54h51M7 61h51M7 68h30" stroke="#D5DAE3" stroke-width="2"/>',
  );
}

const FIXED: Record<string, string> = {
  'mobile/database/index/home-bg': sheet(
    375,
    230,
    wash('#1565E6', '#4AA8FF'),
    sign('book-open', WHITE, -14, 74, 96, 0.12),
    sign('graduation-cap', WHITE, 290, 70, 100, 0.12),
  ),
  'mobile/database/index/home-title-mini': sheet(
    78,
    25,
    line(39, 22, 25, WHITE, '资料库', `${BOLD} ${CENTRED}`),
  ),
  'mobile/database/index/reading-mine': sheet(
    88,
    86,
    `<circle cx="44" cy="45" r="35" fill="${BLUE}" opacity=".16"/><circle cx="44" cy="43" r="31" fill="${BLUE}" stroke="${WHITE}" stroke-width="2"/>`,
    sign('book-open', WHITE, 33, 22, 22),
    line(44, 58, 11, WHITE, '我的在读', `${BOLD} ${CENTRED}`),
  ),
  'mobile/database/detail/detail-bg': sheet(375, 280, wash('#D6E9FF', '#F3F8FF')),
  'mobile/database/detail/ebook-tag': tag(BLUE, '电子书'),
  'mobile/database/detail/book-tag': tag('#F5822B', '纸质书'),
  'mobile/database/reader/catalogue': sheet(24, 24, glyph('menu', '#677183')),
  'mobile/database/reader/modal-bg': sheet(
    315,
    261,
    wash('#D6E9FF', WHITE),
    `<circle cx="157" cy="68" r="42" fill="${WHITE}"/>`,
    sign('book-open', BLUE, 133, 44, 48),
    line(157, 144, 20, '#262626', '登录后继续阅读', `${BOLD} ${CENTRED}`),
    line(157, 171, 13, '#7A7F8A', '全书免费看，阅读进度自动保存', CENTRED),
  ),
  'assets/doc_icon': sheet(50, 50, wash(BLUE, BLUE, 25), sign('chevron-left', WHITE, 11, 12, 26)),
};

const BY_FOLDER: Record<string, (name: string, part: string) => string | undefined> = {
  books: bookPicture,
  documents: documentPicture,
  // The sign is centred by its margins: 21 + 48 + 21 = 90.
  goods: (name) => sheet(90, 90, wash('#FFF3E6', '#FFDDBD'), sign(name, '#E8701A', 21, 21, 48)),
  rights: (name) => sheet(44, 44, wash('#F6DEBE', '#D9AC78'), sign(name, '#4A3418', 11, 11, 22)),
};

/** What books, documents and the mall show: "books/1/cover", "documents/1/2" (a page), "goods/gift". */
export function readingPicture(place: string): string | undefined {
  const [folder = '', name = '', part = ''] = place.split('/');
  return FIXED[place] ?? BY_FOLDER[folder]?.(name, part);
}

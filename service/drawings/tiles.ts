/*
 * Turns a table of menu entries into pictures. The rows are parsed once at load, and tileAt draws
 * the matching one anew on each call. The cells that are filled decide the layout: no title gives
 * a square icon, a title with a text gives a wide tile, and a title alone gives a wide tile with a
 * narrow rim around it.
 */
import { table } from '../data/table.ts';
import { glyph } from './glyph.ts';

/** Entries of menus and grids. Those with a size are wide and carry their words; the others are icons. */
const TILES = table(
  ['path', 'glyph', 'from', 'to', 'size', 'title', 'text'],
  `
dot/icon/197 | landmark | #DCEBFF | #A9CBFF | 216x132 | 学校 | 60所名校
dot/icon/198 | book-open | #FFEBD8 | #FFC99B | 216x132 | 专业 | 按方向找
dot/icon/199 | file-badge | #DDF6EA | #A5E3C6 | 216x132 | 案例 | 看看学长
dot/icon/200 | target | #6C8CFF | #3D5AF1
dot/icon/193 | list-checks | #FFB35C | #F5822B
dot/icon/194 | trophy | #FFCF4D | #F2A20C
dot/icon/195 | headphones | #49C9B4 | #1FA38D
dot/icon/196 | award | #B48CFF | #8657E8
dot/icon/301 | star | #FFC94D | #F5A00C
dot/icon/302 | rotate-ccw-clock | #6FB1FF | #2F7DF0
dot/icon/303 | clipboard-list | #6C8CFF | #3D5AF1
dot/icon/304 | gift | #FF8F7A | #F0563D
dot/icon/305 | headphones | #49C9B4 | #1FA38D
dot/icon/306 | compass | #B48CFF | #8657E8
dot/icon/311 | calendar-days | #6FB1FF | #2F7DF0
dot/icon/312 | scroll-text | #B48CFF | #8657E8
dot/icon/313 | users | #49C9B4 | #1FA38D
dot/icon/314 | library | #FFB35C | #F5822B
dot/icon/315 | mic | #FF8F7A | #F0563D
dot/icon/316 | calculator | #6C8CFF | #3D5AF1
dot/icon/317 | award | #FFC94D | #F5A00C
dot/icon/318 | message-square-text | #6FB1FF | #2F7DF0
dot/icon/321 | crown | #FFC94D | #F5A00C
dot/icon/322 | settings | #A7B2C6 | #73819C
dot/icon/331 | search | #FFB35C | #F5822B
dot/icon/332 | trophy | #B48CFF | #8657E8
msg/icon/5 | bell | #6FB1FF | #2F7DF0
msg/icon/2 | flame | #FF8F7A | #F0563D
msg/icon/7 | landmark | #49C9B4 | #1FA38D
msg/icon/6 | gift | #FFC94D | #F5A00C
discover/401 | headphones | #DCEBFF | #A9CBFF | 520x255 | 顾问老师 | 先聊再定校
discover/402 | trophy | #FFF1CC | #FFD97A | 496x184 | 大学排名 | 四大榜单
discover/403 | mic | #FFE3DC | #FFB8A8 | 496x184 | 雅思口语 | 每天十分钟
discover/404 | library | #DDF6EA | #A5E3C6 | 520x255 | 留学资料 | 文书与真题
discover/405 | calendar-days | #EAE2FF | #CDBBFF | 346x166 | 申请日历
discover/406 | calculator | #DDF1F7 | #A6DBEA | 346x166 | 费用计算
discover/407 | clipboard-list | #FFEBD8 | #FFC99B | 346x166 | 录取报告
discover/421 | flame | #FFE3DC | #FFB8A8 | 346x166 | 留学快讯
discover/422 | compass | #DCEBFF | #A9CBFF | 346x166 | 留学专题
discover/471 | briefcase | #DDF6EA | #A5E3C6 | 346x166 | 实习库
discover/472 | award | #FFF1CC | #FFD97A | 346x166 | 竞赛库
discover/423 | graduation-cap | #DCEBFF | #A9CBFF | 346x166 | 本科高校
discover/431 | heart | #FFE3DC | #FFB8A8 | 346x166 | 我的关注
`,
);

const gradient = (from: string, to: string) =>
  `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** The entry's picture at a path of the content host, if it is one. */
export function tileAt(path: string): string | undefined {
  // The first row with the path wins, so a repeated path further down would never be drawn.
  const tile = TILES.find((one) => one.path === path);
  if (!tile) return undefined;
  const { from, to, title, text } = tile;
  // "216x132" becomes 216 and 132. An empty size splits into one empty string, which the filter
  // drops so that both defaults of 96 apply; unfiltered, it would turn into a width of 0.
  const [width = 96, height = 96] = tile.size.split('x').filter(Boolean).map(Number);
  const ground = `<rect width="${width}" height="${height}" rx="${title ? 16 : 30}" fill="url(#ground)"/>`;
  const size = height * 0.24;
  // Apart from the circle's and glyph's anchoring to the right edge, everything is measured from
  // the height, so tiles of different sizes keep their look. At 216 by 132 the glyph starts at x =
  // 142 and is about 57 wide, ending some 17 before the edge. The circle is centred on the lower
  // right corner, so only a quarter of it shows. An icon's glyph is 52 wide, which centres it in
  // 96.
  const content = title
    ? `<circle cx="${width}" cy="${height}" r="${height * 0.72}" fill="#FFFFFF" opacity=".35"/>
<g transform="translate(${width - height * 0.56} ${height * 0.48}) scale(${height / 56})">${glyph(tile.glyph, '#FFFFFF')}</g>
<g fill="#20304C" font-family="sans-serif">
<text x="${height * 0.16}" y="${height * 0.38}" font-size="${size}" font-weight="700">${title}</text>
<text x="${height * 0.16}" y="${height * 0.62}" font-size="${size * 0.62}" opacity=".7">${text}</text></g>`
    : `<g transform="translate(22 22) scale(2.17)">${glyph(tile.glyph, '#FFFFFF')}</g>`;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs>${gradient(from, to)}</defs>${ground}${content}</svg>`;
  // Icons and tiles with both lines are finished here; only a title without a text goes on to be
  // wrapped. There a 346 wide tile is shown through a view 362 wide, which shrinks it to about 96
  // percent and leaves the rim.
  if (!title || text) return drawing;
  // Those without a text stand three in a row, and nothing between them but their own rim.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="-8 0 ${width + 16} ${height}">${drawing}</svg>`;
}

/**
 * Draws the header buttons and the ground of a dialog, and returns them by file name. Line icons
 * share one set of paths in a dark and a light version, so changing a path changes both. The
 * follow buttons come from `pill`, and the finished strings sit in `PICTURES` from load on.
 */
const DARK = '#020E19';
const LIGHT = '#FFFFFF';

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Lines on a field of 24 by 24, as the app's own icons are drawn. */
const icon = (lines: string, color: string) =>
  svg(
    24,
    24,
    `<g fill="none" stroke="${color}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${lines}</g>`,
  );

const BACK = '<path d="m15 18-6-6 6-6"/>';
const SEARCH = '<path d="m20 20-3.9-3.9"/><circle cx="11" cy="11" r="7"/>';
const COMPARE =
  '<path d="M12 4v16M8 20h8M4 7c3.5 0 6-.7 8-2 2 1.3 4.5 2 8 2M6 8l2.7 6.5a4.4 4.4 0 0 1-5.4 0zM18 8l2.7 6.5a4.4 4.4 0 0 1-5.4 0z"/>';
const SHARE =
  '<circle cx="17.5" cy="5.5" r="2.5"/><circle cx="6.5" cy="12" r="2.5"/><circle cx="17.5" cy="18.5" r="2.5"/><path d="m8.7 13.3 6.6 3.9M15.3 6.8l-6.6 3.9"/>';
/**
 * Each dot's own stroke width overrides that of the group. Half the stroke adds to the radius, so
 * a dot shows as .9 + .95 = 1.85.
 */
const MORE = [5, 12, 19]
  .map((x) => `<circle cx="${x}" cy="12" r=".9" stroke-width="1.9"/>`)
  .join('');
const BROOM =
  '<path d="M13.5 10.5 22 2M14.7 13.8a2 2 0 0 0-.3-2.4l-1.8-1.8a2 2 0 0 0-2.4-.3l-7.7 4.4a1 1 0 0 0-.2 1.6l6.4 6.4a1 1 0 0 0 1.6-.2zM5 18l2-2M7.7 10.7l5.6 5.6"/>';

/**
 * `rim` is the outline's colour; left out, it equals `ground` and the outline disappears into the
 * fill.
 */
type Pill = { width: number; text: string; ink: string; ground: string; rim?: string };

/**
 * A stroke of 1 reaches half a unit past its rectangle, hence the inset of .5. At width 78 the
 * rectangle runs from .5 to 77.5 and its outline exactly from 0 to 78, uncut.
 */
const pill = ({ width, text, ink, ground, rim = ground }: Pill) =>
  svg(
    width,
    28,
    `<rect x=".5" y=".5" width="${width - 1}" height="27" rx="13.5" fill="${ground}" stroke="${rim}"/>
<text x="50%" y="50%" font-family="sans-serif" font-size="13" fill="${ink}" text-anchor="middle" dominant-baseline="central">${text}</text>`,
  );

/**
 * Width and words are kept together because nothing measures the text: a longer label needs a
 * wider pill set by hand.
 */
const FOLLOW = { width: 78, text: '+ 关注' };
const FOLLOWED = { width: 68, text: '已关注' };

/**
 * The second stop sits at .6, so the ground is plain white from there down.
 */
const DIALOG_GROUND = `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#EAF1FF"/><stop offset=".6" stop-color="#FFF"/></linearGradient></defs>
<rect width="300" height="180" fill="url(#g)"/>`;

/**
 * Names carry their version suffixes as part of the key and must match exactly; any other name
 * gives undefined.
 */
const PICTURES: Record<string, string> = {
  'icon-top-back': icon(BACK, DARK),
  'icon-top-back-white': icon(BACK, LIGHT),
  'icon-top-search-v2': icon(SEARCH, DARK),
  'icon-top-search-white-v4': icon(SEARCH, LIGHT),
  'icon-top-pk-v2': icon(COMPARE, DARK),
  'icon-top-pk-white-v3': icon(COMPARE, LIGHT),
  'icon-top-share-v2': icon(SHARE, DARK),
  'icon-top-share-white-v3': icon(SHARE, LIGHT),
  'icon-top-more-v2': icon(MORE, DARK),
  'icon-top-more-white-v3': icon(MORE, LIGHT),
  'icon-top-join-common': pill({ ...FOLLOW, ink: LIGHT, ground: '#2372FF' }),
  'icon-top-join-common-white-v2': pill({ ...FOLLOW, ink: '#2372FF', ground: LIGHT }),
  'icon-top-join-v2': pill({ ...FOLLOWED, ink: '#7A7F8A', ground: '#F2F4F7' }),
  'icon-top-white-v4': pill({ ...FOLLOWED, ink: LIGHT, ground: '#FFFFFF33', rim: '#FFFFFF99' }),
  clean_msg: icon(BROOM, '#7A7F8A'),
  message_box_bg: svg(300, 180, DIALOG_GROUND),
};

/** What headers and dialogs are drawn with, by the file's name. */
export const headerPicture = (name: string): string | undefined => PICTURES[name];

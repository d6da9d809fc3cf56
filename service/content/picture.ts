import { assistantPicture } from '../drawings/assistantPictures.ts';
import { comparisonPicture } from '../drawings/comparisonPictures.ts';
import { consultantPicture } from '../drawings/consultantPictures.ts';
import { type Drawing, ground } from '../drawings/Drawing.ts';
import { enhancementPictureAt } from '../drawings/enhancementPictures.ts';
import { facePicture } from '../drawings/facePictures.ts';
import { headerPicture } from '../drawings/headerPictures.ts';
import { ieltsPicture } from '../drawings/ielts.ts';
import { DRAWINGS } from '../drawings/index.ts';
import { markAt } from '../drawings/marks.ts';
import { programmePicture } from '../drawings/programmePictures.ts';
import { rankingPicture } from '../drawings/rankingPictures.ts';
import { readingPicture } from '../drawings/readingPictures.ts';
import { reportPictureAt } from '../drawings/reportPictures.ts';
import { selectionPicture } from '../drawings/selectionPictures.ts';
import { squarePicture } from '../drawings/squarePictures.ts';
import { tileAt } from '../drawings/tiles.ts';
import { toolPicture } from '../drawings/toolPictures.ts';

const TINTS = ['#DCE8FF', '#FFE9D6', '#DDF3E4', '#F1E4FF', '#FFF3C9', '#DFF1F7'];

const escapeXml = (text: string) =>
  text.replace(/[<>&"]/g, (character) => `&#${character.charCodeAt(0)};`);

const sizeIn = (text: string) => {
  const [, width, height] = /(\d+)x(\d+)/.exec(text) ?? [];
  return width && height ? { width: Number(width), height: Number(height) } : undefined;
};

/** The app asks for a side of 9999 where any will do. */
const isOpen = ({ width, height }: { width: number; height: number }) =>
  Math.max(width, height) >= 9999;

/** A folder such as "200x200" says how large a picture is; it is shrunk into the box that the query asks for. */
function sizeOf(path: string, query: string) {
  const box = sizeIn(query) ?? { width: 9999, height: 9999 };
  const own = sizeIn(path) ?? (isOpen(box) ? { width: 600, height: 400 } : box);
  const scale = Math.min(1, box.width / own.width, box.height / own.height);
  return {
    width: Math.max(1, Math.round(own.width * scale)),
    height: Math.max(1, Math.round(own.height * scale)),
  };
}

/** For whatever nobody has drawn: its file's name in letters that fit, on a tint of its own. */
const nameplate: Drawing = (name) => {
  const letters = [...name];
  const tint = TINTS[letters.reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % TINTS.length];
  const ems = letters.reduce((sum, letter) => sum + (letter > '\u2000' ? 1 : 0.62), 0);
  const size = Math.min(64, 240 / Math.max(1, ems));
  return `${ground(tint ?? '')}
<text class="nameplate" x="200" y="200" font-family="sans-serif" font-size="${size.toFixed(1)}" fill="#51607A" text-anchor="middle" dominant-baseline="central">${name}</text>`;
};

/**
 * The picture at any address of the content host that has no file in `pictures/`: an icon, a menu's entry, or
 * a scene of the kind that its folder names.
 */
export function picture(path: string, query: string): string {
  const place = path.replace(/\.\w+$/, '');
  const name = place.split('/').pop() ?? '';
  const drawn =
    markAt(place) ??
    consultantPicture(place) ??
    readingPicture(place) ??
    ieltsPicture(place) ??
    comparisonPicture(place) ??
    assistantPicture(place) ??
    programmePicture(place) ??
    selectionPicture(place) ??
    squarePicture(place) ??
    enhancementPictureAt(place) ??
    toolPicture(place) ??
    facePicture(place) ??
    rankingPicture(place) ??
    tileAt(place) ??
    reportPictureAt(place) ??
    headerPicture(name);
  if (drawn) return drawn;

  const { width, height } = sizeOf(path, query);
  const breadth = (400 * width) / height;
  const kind = path.split('/').find((folder) => folder in DRAWINGS) ?? '';
  const draw = DRAWINGS[kind] ?? nameplate;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${200 - breadth / 2} 0 ${breadth} 400">${draw(escapeXml(name))}</svg>`;
}

/*
 * Draws an article's cover as shapes for a 400 by 400 field, without an outer `svg` element. The
 * category picks the sign, while rolls from `dice` place the shapes and pick the colours.
 */
import { dice } from '../data/dice.ts';
import { type Drawing, ground } from './Drawing.ts';
import { glyph } from './glyph.ts';

/** What an article is about, by the name of its category. */
const SUBJECTS: Record<string, string> = {
  申请攻略: 'clipboard-list',
  院校解析: 'landmark',
  专业解读: 'microscope',
  签证入学: 'stamp',
  语言考试: 'languages',
  留学费用: 'wallet',
  留学生活: 'backpack',
  实习就业: 'briefcase',
};

/**
 * Ground, large circle and sign colour, in the order `cover` unpacks them.
 */
const PAPERS = [
  ['#DCE9FF', '#B3CFFF', '#3D6BD6'],
  ['#FFE9D6', '#FFCBA1', '#D9733A'],
  ['#DDF3E4', '#AEDFC0', '#2F9467'],
  ['#EEE4FF', '#CDB8FA', '#7650CC'],
  ['#FFF3CC', '#FFDD80', '#B9830B'],
  ['#DDF1F7', '#A9DBE9', '#23819C'],
];

/** Paper shapes around one thing. The name's first word is the article's category. */
export const cover: Drawing = (name) => {
  const { pick, between } = dice(name);
  // Without a space the whole name counts as the category. One that `SUBJECTS` lacks gets the
  // compass.
  const [category = ''] = name.split(' ');
  const [light = '', middle = '', ink = ''] = pick(PAPERS);
  // The sign is 24 * 4 = 96 wide, so starting at 152 centres it on 200, where the tilted white
  // card also turns.
  return `${ground(light)}
<circle cx="${between(20, 130)}" cy="${between(120, 320)}" r="${between(70, 120)}" fill="${middle}" opacity=".55"/>
<circle cx="${between(270, 390)}" cy="${between(90, 300)}" r="${between(50, 110)}" fill="#FFFFFF" opacity=".6"/>
<rect x="130" y="130" width="140" height="140" rx="34" fill="#FFFFFF" transform="rotate(${between(-10, 10)} 200 200)"/>
<g transform="translate(152 152) scale(4)">${glyph(SUBJECTS[category] ?? 'compass', ink)}</g>`;
};

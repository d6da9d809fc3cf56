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

/**
 * A picture for any address: its file's name in letters that fit, on a tint of its own. A folder such as
 * "200x200" says how large the picture is; it is shrunk into the box that the query asks for.
 */
export function placeholderPicture(path: string, query: string): string {
  const name = (path.split('/').pop() ?? '').replace(/\.\w+$/, '');
  const box = sizeIn(query) ?? { width: 9999, height: 9999 };
  const own = sizeIn(path) ?? (isOpen(box) ? { width: 600, height: 400 } : box);
  const scale = Math.min(1, box.width / own.width, box.height / own.height);
  const width = Math.max(1, Math.round(own.width * scale));
  const height = Math.max(1, Math.round(own.height * scale));

  const letters = [...name];
  const tint = TINTS[letters.reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % TINTS.length];
  const ems = letters.reduce((sum, letter) => sum + (letter > '\u2000' ? 1 : 0.62), 0);
  const size = Math.min(height * 0.28, (width * 0.84) / Math.max(1, ems));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<rect width="100%" height="100%" fill="${tint}"/>
<text x="50%" y="50%" font-family="sans-serif" font-size="${size.toFixed(1)}" fill="#51607A" text-anchor="middle" dominant-baseline="central">${escapeXml(name)}</text>
</svg>`;
}

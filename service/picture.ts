const TINTS = ['#DCE8FF', '#FFE9D6', '#DDF3E4', '#F1E4FF', '#FFF3C9', '#DFF1F7'];

const escapeXml = (text: string) =>
  text.replace(/[<>&"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** A picture for any address: the asked size, the file's name on it, and one tint for each name. */
export function placeholderPicture(path: string, query: string): string {
  const name = decodeURIComponent(path.split('/').pop() ?? '').replace(/\.\w+$/, '');
  const [width = 600, height = 400] = (/thumbnail\/(\d+)x(\d+)/.exec(query) ?? [])
    .slice(1)
    .map(Number)
    .filter((side) => side > 0 && side < 9999);
  const tint =
    TINTS[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % TINTS.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<rect width="100%" height="100%" fill="${tint}"/>
<text x="50%" y="50%" font-family="sans-serif" font-size="${Math.min(width, height) / 7}" fill="#51607A" text-anchor="middle" dominant-baseline="central">${escapeXml(name)}</text>
</svg>`;
}

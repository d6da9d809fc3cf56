import { readFileSync } from 'node:fs';
import type { Family } from '../family.ts';
import { contentUrl } from '../hosts.ts';

const qrCode = readFileSync('service/pictures/orv-app/major/wx-mini-program-qrcode.jpeg', 'base64');

/** A poster's texts are a record written as text: a web page's has a title, a report's numbered lines. */
function titleIn(text: unknown): string {
  try {
    const { title, text1, text2 } = JSON.parse(String(text));
    return String(title ?? [text1, text2].join(''));
  } catch {
    return '';
  }
}

export const sharing: Family = {
  'share/getQrcode': () => qrCode,
  'v1/oss/posters': ({ fields: { text } }) =>
    contentUrl(`poster/600x900/${titleIn(text) || '和我一起去留学'}.png`),
  'info/shareintegral': ({ user }) => ({ msg: user ? '分享成功，获得5积分' : '分享成功！' }),
};

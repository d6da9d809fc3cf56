import { readFileSync } from 'node:fs';
import type { Family } from '../family.ts';
import { contentUrl } from '../hosts.ts';

const qrCode = readFileSync('service/pictures/orv-app/major/wx-mini-program-qrcode.jpeg', 'base64');

/** A poster's texts are a record written as text; the web pages decide what it holds. */
function titleIn(text: unknown): string {
  try {
    return String(JSON.parse(String(text)).title ?? '');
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

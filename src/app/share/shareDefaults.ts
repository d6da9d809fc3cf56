import { contentUrl } from '#/core/addresses/contentUrl';
import { config } from '#/core/settings/config';

/** What is shared where a page says nothing itself. */
export const shareDefaults = {
  text: 'Orvane留学',
  icon: contentUrl('orv-app/share-logo.png'),
  link: `${config.shareHost}/`,
  codeImage: contentUrl('orv-app/major/wx-mini-program-qrcode.jpeg'),
};

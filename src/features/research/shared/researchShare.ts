import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';

const ABOUT =
  'Orvane留学背景提升项目涵盖金工金数、金融会计、商业分析、人工智能等方向，让你拥有高含金量的项目经历。';

export const researchShare = (path: string, shareTitle: string, shareText = ABOUT) => ({
  shareTitle,
  shareText,
  shareIcon: contentUrl('course/share.png'),
  shareLink: ShareUrlPrefix() + path,
});

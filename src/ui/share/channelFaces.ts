import { ShareChannel } from '#/navigation/share/ShareParams';
import {
  AtSign,
  Download,
  FileImage,
  type Icon,
  Link2,
  MessageCircle,
  MessageSquareText,
  MessagesSquare,
  NotebookPen,
  Star,
  UsersRound,
} from '../icons';

type Face = { label: string; icon: Icon; color: string };

/** How a channel looks in every sheet. A mini-program card is chosen as 微信. */
export const channelFaces = {
  [ShareChannel.qq]: { label: 'QQ', icon: MessagesSquare, color: '#2E9BEF' },
  [ShareChannel.weibo]: { label: '微博', icon: AtSign, color: '#F0762B' },
  [ShareChannel.wechat]: { label: '微信', icon: MessageCircle, color: '#22B26B' },
  [ShareChannel.moments]: { label: '朋友圈', icon: UsersRound, color: '#16A3A0' },
  [ShareChannel.message]: { label: '信息', icon: MessageSquareText, color: '#5B7BEA' },
  [ShareChannel.xiaohongshu]: { label: '小红书', icon: NotebookPen, color: '#EC4A57' },
  [ShareChannel.wechatFavourites]: { label: '微信-收藏', icon: Star, color: '#E9A41B' },
  [ShareChannel.savePicture]: { label: '保存图片', icon: Download, color: '#6B7A99' },
  [ShareChannel.copyLink]: { label: '复制链接', icon: Link2, color: '#6B7A99' },
  [ShareChannel.poster]: { label: '分享海报', icon: FileImage, color: '#8A63E0' },
} satisfies Record<Exclude<ShareChannel, typeof ShareChannel.miniProgram>, Face>;

export type OfferedChannel = keyof typeof channelFaces;

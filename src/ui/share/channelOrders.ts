import { ShareChannel } from '#/navigation/share/ShareParams';
import type { OfferedChannel } from './channelFaces';

const { poster, wechat, moments, qq, weibo, wechatFavourites, message, copyLink } = ShareChannel;

/** The channels of the sheets that screens own, as they stand in them. */
export const channelOrders = {
  link: [poster, wechat, moments, qq, weibo, wechatFavourites, message, copyLink],
  picture: [wechat, moments, qq, weibo],
} satisfies Record<string, OfferedChannel[]>;

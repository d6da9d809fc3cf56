/*
 * Maps a share channel to the id of its click record, and decides when a WeChat share goes out as
 * a mini-program card rather than a link.
 */
import { ClickTypes } from '#/api/analytics/ids';
import { ShareChannel, type ShareParams } from './ShareParams';

/**
 * `savePicture` has no entry, so `shareClickOf` answers undefined for it, as for any unknown code.
 * Callers must expect that.
 */
const CLICKS: Record<number, number> = {
  [ShareChannel.qq]: ClickTypes.ShareQq,
  [ShareChannel.weibo]: ClickTypes.ShareWb,
  [ShareChannel.wechat]: ClickTypes.ShareWx,
  [ShareChannel.moments]: ClickTypes.ShareWxPyq,
  [ShareChannel.message]: ClickTypes.ShareMsg,
  [ShareChannel.xiaohongshu]: ClickTypes.ShareXhs,
  [ShareChannel.wechatFavourites]: ClickTypes.ShareCollection,
  [ShareChannel.miniProgram]: ClickTypes.ShareWxProgram,
  [ShareChannel.copyLink]: ClickTypes.ShareCopy,
  [ShareChannel.poster]: ClickTypes.SharePoster,
};

/**
 * `recordPageClick` accepts the undefined as its `button_id`.
 */
export const shareClickOf = (channel: number): number | undefined => CLICKS[channel];

/** WeChat shares a card instead of a link where the page has one and the server allows it. */
export const isCardShare = (channel: number, { shareWXMinPath }: ShareParams, allowed: boolean) =>
  channel === ShareChannel.wechat && Boolean(shareWXMinPath) && allowed;

/** Where a share can go. The lower codes are the native share module's own. */
export const ShareChannel = {
  qq: 0,
  weibo: 1,
  wechat: 2,
  moments: 3,
  message: 6,
  xiaohongshu: 7,
  wechatFavourites: 9,
  miniProgram: 22,
  savePicture: 100,
  copyLink: 10001,
  poster: 10002,
} as const;

export type ShareChannel = (typeof ShareChannel)[keyof typeof ShareChannel];

/** What is shared. Hosted web pages send the same field names. */
export type ShareParams = {
  shareTitle?: string;
  shareText?: string;
  shareIcon?: string;
  shareLink?: string;
  /** The channels that a sheet offers; each sheet has its own order. */
  shareTypeArr?: number[];
  /** The mini-program page that a WeChat card opens. */
  shareWXMinPath?: string;
  shareWxMinIcon?: string;
  /** Picture of a Weibo post or a Xiaohongshu note. */
  shareImage?: string;
  /** With it a Weibo post carries no link. */
  shareWbText?: string;
  shareXhsTitle?: string;
  shareXhsText?: string;
  sharePosterId?: number;
  /** The poster template's fields, as JSON text. */
  sharePosterParams?: string;
  sharePosterLink?: string;
  sharePosterNeedLogin?: boolean;
  sharePosterTypeArr?: number[];
  shareCollectType?: number;
  shareCollectId?: number | string;
};

/** The page that shares. All its fields go into the click records; without `page` there are none. */
export type SharePageInfo = {
  page?: number;
  f_related_id?: number | string;
  related_id?: number | string | null;
  module_name?: string;
  [field: string]: unknown;
};

/** Told how a share ended. */
export type ShareResult = (channel: number, succeeded: boolean) => void;

/** A message of the message centre, as its lists have it. */
export type NoticeRecord = {
  time_notice: string;
  title_notice: string;
  content_notice: string;
  /** Not read yet. */
  is_new?: boolean | number | null;
  msg_img?: string | null;
  /** The activity is over. */
  is_expire?: boolean | number | null;
  /** 2: there is something to open. */
  msg_type?: number | null;
};

import type { Id } from '#/api/catalogue/Id';
import type { ServerPage } from '#/ui/lists/readPage';
import type { NoticeRecord } from './NoticeRecord';

/** Two categories have cards of their own; all others are like the first. */
export const PLAIN_NOTICES = 1;
export const ACTIVITIES = 2;
export const COLLEGE_NEWS = 7;

export type MsgCategory = {
  type: Id;
  name: string;
  icon?: string | null;
  /** It holds unread messages. */
  read_point?: boolean | number | null;
};

export type NoticeMsg = NoticeRecord & {
  id_notice: Id;
  /** A screen's address, an app link or a web page. */
  url_notice?: string | null;
};

type CollegeGroup = {
  /** Heading lines. */
  title?: string[] | null;
  child?: { title: string; link?: string | null }[] | null;
};

export type CollegeMsg = {
  read_id: Id;
  is_read?: boolean | number | null;
  create_time: string;
  title: string;
  /** The kind of news. */
  cate_id?: Id | null;
  items?: CollegeGroup[] | null;
};

/** Which of the two it is says its category: the server may send fields of the other too. */
export type Message = NoticeMsg | CollegeMsg;

export type MsgPage = ServerPage<Message>;

export const messageId = (type: number, message: Message): Id =>
  type === COLLEGE_NEWS ? (message as CollegeMsg).read_id : (message as NoticeMsg).id_notice;

/** The category that an address names. */
export const categoryIn = (type: unknown, otherwise: number) =>
  /^\d+$/.test(String(type)) ? Number(type) : otherwise;

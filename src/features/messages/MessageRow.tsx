/*
 * Picks the card for a message by its category and gives all cards the same tap handling. The tap
 * is recorded, an unread message is marked read, and the address is opened last.
 */
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ActivityNoticeCard } from './ActivityNoticeCard';
import { CollegeMsgCard } from './CollegeMsgCard';
import { MessageNoticeCard } from './MessageNoticeCard';
import { ACTIVITIES, COLLEGE_NEWS, type CollegeMsg, type Message, type NoticeMsg } from './records';

type Props = {
  /** The message's category. */
  type: number;
  message: Message;
  record: (address: string) => void;
  markRead: () => void;
};

/** The card of a message, and what a tap on it does. */
export function MessageRow({ type, message, record, markRead }: Props) {
  // Null, undefined and an empty address are treated alike: recorded as an empty string and
  // answered with a toast. The message is still marked read.
  const onClickItem = (address: string | null | undefined, isUnread: boolean) => {
    record(address ?? '');
    if (isUnread) markRead();
    if (address) newRouteTo(address);
    else toast.text('消息路径不存在');
  };

  if (type === COLLEGE_NEWS) {
    // The cast isn't checked at run time, so `type` must be the category that the message belongs
    // to.
    const news = message as CollegeMsg;
    return (
      <CollegeMsgCard news={news} onPress={(link) => onClickItem(link, !isSet(news.is_read))} />
    );
  }
  // These messages flag the opposite of college news: a set `is_new` means unread here, a set
  // `is_read` means read there.
  const news = message as NoticeMsg;
  const Card = type === ACTIVITIES ? ActivityNoticeCard : MessageNoticeCard;
  return <Card news={news} onPress={() => onClickItem(news.url_notice, isSet(news.is_new))} />;
}

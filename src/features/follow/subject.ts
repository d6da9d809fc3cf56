import type { FeedItem } from '#/account/types';
import { type AnalyticsEvent, ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import type { PostRecord } from '#/ui/detail/PostRecord';

export const SCHOOL = 1;
export const PROGRAMME = 2;

/** What is followed. Schools and programmes count their ids apart. */
export type Subject = { id: Id; type: typeof SCHOOL | typeof PROGRAMME };

export const subject = (id: Id, type: unknown): Subject => ({
  id,
  type: Number(type) === SCHOOL ? SCHOOL : PROGRAMME,
});

export const subjectOf = ({ feeds_type, college_id, major_id }: FeedItem) =>
  subject(Number(feeds_type) === SCHOOL ? college_id : (major_id ?? 0), feeds_type);

export const kindWord = ({ type }: Subject) => (type === SCHOOL ? '学校' : '专业');

/** How records name what a tap was about. */
export const messageName = (type: Id, id: Id) => `消息类型：${type};参数：${id}`;

/** The records on the way to following and away from it. `steps` are for `useUnfollow`. */
export function followRecords(
  post: PostRecord,
  about: Subject,
  { keepName, ...fields }: Partial<AnalyticsEvent> & { keepName?: string } = {},
) {
  const word = kindWord(about);
  const record = (button_id: number, module_name: string) => () =>
    post({ related_id: about.id, ...fields, button_id, module_name });
  return {
    follow: record(ClickTypes.Follow, `关注${word}`),
    willUnfollow: record(ClickTypes.WillUnfollow, `将要取消关注${word}`),
    steps: {
      onConfirm: record(ClickTypes.UnFollow, `取消关注${word}`),
      onKeep: record(ClickTypes.UnFollowModalCancel, keepName ?? `取消取消关注${word}`),
    },
  };
}

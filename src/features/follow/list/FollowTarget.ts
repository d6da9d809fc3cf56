import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';
import { isSameItem } from '#/ui/detail/changeFollow';

/** A followed or recommended school (type 1) or programme (type 2). */
export type FollowTarget = {
  id: Id;
  type: number;
  /** The app's own: the server's lists hold only the one kind or the other. */
  isFollow?: boolean;
} & Loose<{
  name: string;
  ename: string;
  logo: string;
  newsNum: number;
  followNum: number;
  /** `type` is a period of `UpdateType`. */
  rencentUpdate: { type: number; count: number };
}>;

export const UpdateType: Record<number, string> = {
  1: '今日',
  2: '昨日',
  3: '近1周',
  4: '近一个月',
};

/** A row that knows it already stays as it is, so that no follower is counted twice. */
export const withFollowState = (
  rows: readonly FollowTarget[],
  { isFollow, ...item }: { id: Id; type: Id; isFollow: boolean },
) =>
  rows.map((row) =>
    isSameItem(row, item) && row.isFollow !== isFollow
      ? {
          ...row,
          isFollow,
          followNum: Math.max(0, Number(row.followNum ?? 0) + (isFollow ? 1 : -1)),
        }
      : row,
  );

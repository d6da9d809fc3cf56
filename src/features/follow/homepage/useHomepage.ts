/*
 * Loads one subject's profile and its paged updates from the same request, and refreshes the
 * profile when a follow change for that subject is announced. Every page's answer is kept in
 * `last`, and its two cursor fields are what the next page is asked with, so pages must be loaded
 * in order.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FeedItem } from '#/account/types';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import { latestOnly } from '#/core/time/latestOnly';
import type { Loose } from '#/core/values/Loose';
import { withData } from '#/core/values/withData';
import { isSameItem } from '#/ui/detail/changeFollow';
import { usePagedList } from '#/ui/lists/usePagedList';
import type { Subject } from '../subject';

const PAGE_SIZE = 10;

export type Profile = Loose<{
  name: string;
  logo: string;
  bg_pic: string;
  feeds_num: number;
  focus_count: number;
}>;

type Answer = Profile & Loose<{ list: FeedItem[]; last_feeds_id: Id; last_create_time: Id }>;

function read({ list }: Answer) {
  const rows: FeedItem[] = (list ?? []).map((item) => ({ ...item, isFold: true }));
  // Ten rows keep the list open for another page; nine or fewer end it.
  return { rows, total: 0, end: rows.length < PAGE_SIZE };
}

/** The updates of one school or programme. Their first page also says who that is. */
export function useHomepage({ id, type }: Subject) {
  const [profile, setProfile] = useState<Profile>({});
  // A ref, since the cursor is read only when the next page is asked for and needs no render.
  const last = useRef<Answer>({});

  const ask = (after: Answer = {}) =>
    api.getFollowNewsByIdType<Answer>(
      id,
      type,
      after.last_feeds_id ?? '',
      after.last_create_time ?? '',
    );
  const updates = usePagedList(
    id || null,
    async (page) => (page === 1 ? withData(await ask()) : ask(last.current)),
    {
      read,
      onAnswer(answer: Answer, page) {
        last.current = answer;
        if (page === 1) setProfile(answer);
      },
    },
  );

  // Made once, so that successive recounts pass through the same `latestOnly` wrapper.
  const [askAgain] = useState(() => latestOnly(ask));
  /** The rows stay where they are. */
  const recount = useEffectEvent(async () => {
    // `last` is left alone here: the rows on show must go on from their own cursor.
    const answer = await askAgain();
    if (answer?.code === 0) setProfile((before) => ({ ...before, ...answer.data }));
  });
  useEffect(
    () =>
      events.on('followStatusChange', (item) => {
        if (isSameItem(item, { id, type })) void recount();
      }),
    [id, type],
  );

  return { profile, updates };
}

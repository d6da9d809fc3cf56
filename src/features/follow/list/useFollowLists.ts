/*
 * Supplies the follow list screen with its two paged lists and keeps their rows in step with
 * announced follow changes. The counts decide which endpoint and which reader feed the main list,
 * and until they arrive its status is that of the counting. A `followStatusChange` first edits the
 * rows of both lists; only then is a missing follow fetched, or the programmes of a school that
 * was given up are checked.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { Loose } from '#/core/values/Loose';
import { isSameItem } from '#/ui/detail/changeFollow';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { PROGRAMME, SCHOOL } from '../subject';
import { type FollowTarget, withFollowState } from './FollowTarget';

const PAGE_SIZE = 20;

/** `type`: 0 all, 1 schools, 2 programmes. `sort`: 0 all, 1 recently updated. */
export type FollowQuery = { type: number; sort: number };

type Counts = Loose<{ total: number; univ_total: number; major_total: number }>;

/**
 * The answer is expected to be a bare array, and anything else counts as an empty last page.
 * Twenty rows leave the list open, nineteen end it.
 */
function readRecommended(data: unknown) {
  const rows: FollowTarget[] = Array.isArray(data) ? data : [];
  return {
    rows: rows.map((row): FollowTarget => ({ ...row, isFollow: false })),
    total: 0,
    end: rows.length < PAGE_SIZE,
  };
}

function readFollowed(data: unknown, asked: number) {
  const page = readPage(data as ServerPage<FollowTarget>, asked);
  return { ...page, rows: page.rows.map((row): FollowTarget => ({ ...row, isFollow: true })) };
}

/**
 * A missing total becomes `NaN` or 0, and both compare as false.
 */
const followsAny = (counts: Counts | null) => Number(counts?.total) > 0;

/** The counts come first: they say whether the main list holds what is followed, or recommendations. */
export function useFollowLists(query: FollowQuery) {
  const [counts, setCounts] = useState<Counts | null>(null);
  const [isCounting, setCounting] = useState(true);
  const hasFollows = followsAny(counts);

  const askMain = hasFollows ? api.getFollowList : api.getFollowRecommendList;
  // `hasFollows` is part of the question, so the first follow or the last unfollow makes the list
  // load anew from the other endpoint even when the query is the same.
  const list = usePagedList<FollowTarget, unknown>(
    counts && { hasFollows, ...query },
    (page) => askMain({ ...query, page, page_size: PAGE_SIZE }),
    { read: hasFollows ? readFollowed : readRecommended, onFail: 'goOn' },
  );
  const recommended = usePagedList<FollowTarget, unknown>(
    'all',
    (page) => api.getFollowRecommendList({ page, page_size: PAGE_SIZE }),
    { read: readRecommended, onFail: 'goOn' },
  );

  // Created once, so that overlapping counts share one wrapper. `init` stops at an empty answer
  // without touching the state, and `isCounting` then stays on until a later call ends it.
  const [askCounts] = useState(() => latestOnly(() => api.getFollowNumTotal<Counts>()));
  const init = async () => {
    setCounting(true);
    const answer = await askCounts();
    if (!answer) return;
    // A refusal keeps the former counts, so a failed refresh doesn't take the lists away. On the
    // first load they stay null, which `main` shows as an error.
    const next = answer.code === 0 ? (answer.data ?? {}) : counts;
    if (answer.code !== 0) toast.info(answer.message);
    setCounting(false);
    setCounts(next);
    // Otherwise the list has a new question, and loads by itself.
    if (counts && followsAny(next) === hasFollows) await list.reload();
  };
  const open = useEffectEvent(init);
  useEffect(() => void open(), []);

  /** A school that is given up takes its programmes along, and their rows don't say whose they are. */
  const recheckProgrammes = useEffectEvent(async () => {
    const followed = list.items.filter((row) => Number(row.type) === PROGRAMME && row.isFollow);
    if (followed.length === 0) return;
    // Asks for as many programmes as are shown as followed, to compare the two sets.
    const asked = { ...query, type: PROGRAMME, page: 1, page_size: followed.length };
    const { code, data } = await api.getFollowList<ServerPage<FollowTarget>>(asked);
    if (code !== 0) return;
    const { rows, end } = readPage(data ?? {}, 1);
    // A short page that isn't the last proves nothing, so no row is changed. If three were asked
    // for and two come as the end of the list, the third has been given up.
    if (!end && rows.length < followed.length) return;
    // Compared as strings, so that 12 and `'12'` are the same programme.
    const gone = followed.filter((row) => !rows.some(({ id }) => String(id) === String(row.id)));
    for (const { edit } of [list, recommended])
      for (const row of gone) edit((shown) => withFollowState(shown, { ...row, isFollow: false }));
  });

  // The counts choose the tabs: they must not hide the one of the kind that is on show.
  const reload = query.type === 0 ? init : list.reload;

  /** A follow that the list doesn't hold was made elsewhere, or among the recommendations. */
  const bringFollow = useEffectEvent((change: { id: Id; type: Id }) => {
    // A change of any other type can't belong in these lists and must not cause a reload.
    const isListed = [SCHOOL, PROGRAMME].includes(Number(change.type));
    if (isListed && !list.items.some((row) => isSameItem(row, change))) void reload();
  });

  // Taken out so that the subscription below depends on the two functions and not on the whole
  // list objects.
  const { edit } = list;
  const { edit: editRecommended } = recommended;
  useEffect(
    () =>
      events.on('followStatusChange', (change) => {
        // Both lists are edited, as the same school can stand in each of them.
        for (const one of [edit, editRecommended]) one((rows) => withFollowState(rows, change));
        if (change.isFollow) bringFollow(change);
        else if (Number(change.type) === SCHOOL) void recheckProgrammes();
      }),
    [edit, editRecommended],
  );

  const uncounted: LoadingStatus = isCounting ? 'loading' : 'error';
  // The later fields override those of the list. Once counts exist, a new count shows as reloading
  // while the rows keep their own status. `reload` counts again only for `type` 0; for 1 and 2 it
  // loads just the rows.
  const main: PagedRows<FollowTarget> = {
    ...list,
    status: counts ? list.status : uncounted,
    isReloading: isCounting || list.isReloading,
    reload,
  };
  const hasBothKinds = Number(counts?.univ_total) > 0 && Number(counts?.major_total) > 0;
  return { main, recommended, hasFollows, hasBothKinds };
}

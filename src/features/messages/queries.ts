/*
 * Loads and caches the categories and message lists of a student, and keeps their read marks in
 * step with the server. The query hooks store answers under keys that begin with the user. A
 * mutation waits for the server's consent and then patches the cached data through the functions
 * of readMarks, so a list needn't be loaded again. Clearing a category's point is a change of the
 * cache alone.
 */
import { type QueryClient, type QueryKey, useMutation } from '@tanstack/react-query';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { accepted, envelopeQuery, pagedEnvelopeQuery } from '#/api/envelopeQuery';
import { queryClient } from '#/core/cache/queryClient';
import { readPage } from '#/ui/lists/readPage';
import { usePagedQuery } from '#/ui/lists/usePagedQuery';
import { useCachedAnswer } from '#/ui/page/useCachedAnswer';
import {
  type CachedCategories,
  type CachedList,
  withAllRead,
  withCategoryRead,
  withOneRead,
} from './readMarks';
import { COLLEGE_NEWS, type Message, type MsgCategory, type MsgPage, messageId } from './records';

/** Nobody for a guest, for whom nothing is asked. */
type UserId = Id | undefined;

const PAGE_SIZE = 20;
/**
 * Milliseconds: answers count as fresh for five minutes and stay cached for an hour after their
 * last use.
 */
const TIMES = { staleTime: 300_000, gcTime: 3_600_000 };

/**
 * Each key extends the one above it, so listRoot matches the lists of all categories. Ids become
 * text because 5 and '5' would be different keys.
 */
export const msgCenterKeys = {
  root: (userId: UserId) => ['user', String(userId ?? 'anonymous'), 'msg-center'],
  categories: (userId: UserId) => [...msgCenterKeys.root(userId), 'categories'],
  listRoot: (userId: UserId) => [...msgCenterKeys.root(userId), 'list'],
  list: (userId: UserId, type: Id) => [...msgCenterKeys.listRoot(userId), String(type)],
};

export function useMsgCenterCategoriesQuery(userId: UserId) {
  const query = envelopeQuery({
    ...TIMES,
    queryKey: msgCenterKeys.categories(userId),
    load: () => api.getNewMsgList<MsgCategory[]>(),
    refusal: '获取消息分类失败',
    mayBeEmpty: true,
  });
  return useCachedAnswer(query, userId !== undefined);
}

export function useMsgCenterListInfiniteQuery(userId: UserId, type: number) {
  const query = pagedEnvelopeQuery({
    ...TIMES,
    queryKey: msgCenterKeys.list(userId, type),
    // College news has an endpoint of its own, which takes its paging fields as an object.
    load: (page) =>
      type === COLLEGE_NEWS
        ? api.getCollegeMsgList<MsgPage>({ page, per_page: PAGE_SIZE })
        : api.getMsgByType<MsgPage>(type, PAGE_SIZE, page),
    read: readPage<Message>,
    refusal: '获取消息列表失败',
  });
  return usePagedQuery(query, { enabled: userId !== undefined, failsWhole: true });
}

/** Changes what is cached under a key, and leaves it as old as it was. */
function patch<Data>(client: QueryClient, queryKey: QueryKey, change: (data: Data) => Data) {
  // Matches by prefix: a full key finds one list, listRoot every cached list of the student.
  for (const query of client.getQueryCache().findAll({ queryKey })) {
    // A query without data stays without it. The time is read on each call, so a patch after a
    // fetch keeps the time of that fetch.
    const apply = () =>
      void client.setQueryData<Data>(query.queryKey, (data) => data && change(data), {
        updatedAt: query.state.dataUpdatedAt,
      });
    // Applied at once, and below a second time if a fetch is running. The change must therefore
    // give the same result when repeated.
    apply();
    // A further page comes with the earlier ones as they were when it was asked for.
    if (query.state.fetchStatus === 'fetching') query.promise?.then(apply, () => {});
  }
}

type Reading = { userId: UserId; type: number; id: Id };

/**
 * Takes everything from its argument, not from the screen's current state. A refusal throws in
 * accepted, before the cache is touched.
 */
async function markRead({ userId, type, id }: Reading) {
  const ask = type === COLLEGE_NEWS ? api.setCollegeMsgReaded : api.setMsgReaded;
  accepted(await ask(id), '设置消息已读失败');
  patch<CachedList>(queryClient, msgCenterKeys.list(userId, type), (list) =>
    withOneRead(list, type, id),
  );
}

/** Student and category travel with the message: by the time of the answer the screen may show others. */
export function useMsgCenterMarkReadMutation(userId: UserId, type: number) {
  const { mutate } = useMutation({ mutationFn: markRead }, queryClient);
  return (message: Message) => mutate({ userId, type, id: messageId(type, message) });
}

async function markAllRead(userId: UserId) {
  // The patch comes after the consent, so a refusal leaves all marks in place.
  accepted(await api.setAllMsgReaded(), '设置全部消息已读失败');
  patch(queryClient, msgCenterKeys.listRoot(userId), withAllRead);
  // Only the categories are loaded again; the lists have already been corrected above.
  await queryClient.invalidateQueries({ queryKey: msgCenterKeys.categories(userId) });
}

export function useMsgCenterMarkAllReadMutation(userId: UserId) {
  // mutateAsync hands the failure to the caller, who shows it; mutate above doesn't.
  const { mutateAsync } = useMutation({ mutationFn: markAllRead }, queryClient);
  return () => mutateAsync(userId);
}

/** The server learns nothing of it. */
export const markMsgCenterCategoryRead = (client: QueryClient, userId: UserId, type: Id) =>
  patch<CachedCategories>(client, msgCenterKeys.categories(userId), (categories) =>
    withCategoryRead(categories, type),
  );

/*
 * Fetches and caches the books' data: filter options, paged lists, details, reader content and the
 * shelf. Each hook pairs a cache key with a loader and a failure text. What belongs to a student
 * has the student's id in its key, so two accounts on one device never share an entry, while
 * options and lists are common to all.
 */
import { useQuery } from '@tanstack/react-query';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { envelopeQuery, pagedEnvelopeQuery, RETRIES } from '#/api/envelopeQuery';
import { queryClient } from '#/core/cache/queryClient';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { usePagedQuery } from '#/ui/lists/usePagedQuery';
import { useFailureToast } from '#/ui/loading/useFailureToast';
import { useCachedAnswer } from '#/ui/page/useCachedAnswer';
import type {
  HandbookDetail,
  HandbookItem,
  HandbookOptions,
  HandbookReaderContent,
} from './records';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const ONE_MONTH = 30 * DAY;
const E_BOOKS = 1;

/**
 * One constant object, so the fallback stays the same reference from render to render.
 */
const EMPTY_HANDBOOK_OPTIONS: HandbookOptions = { order: [], types: { ebook: [] } };

type UserId = number | null | undefined;

export type BookFilter = { type?: Id; order?: Id };

/**
 * `keyOf(7, 'detail', '1')` gives user, 7, handbook, detail, 1, all as texts; without a student
 * the second part is 'anonymous'.
 */
const keyOf = (userId: UserId, ...rest: string[]) => [
  'user',
  String(userId ?? 'anonymous'),
  'handbook',
  ...rest,
];

export const handbookShelfQueryKey = (userId: UserId) => keyOf(userId, 'shelf');

/**
 * Refuses 0, '0', an empty text, null and undefined; '0' needs its own check because it is truthy.
 */
export const isBookId = (id?: Id | null): id is Id => Boolean(id) && id !== '0';

/** One book, or what it says. Without an id there is nothing to show. */
function useBook<Data>(id: Id | undefined, options: ReturnType<typeof envelopeQuery<Data>>) {
  const { data, status, failure, reload } = useCachedAnswer(options, isBookId(id));
  useFailureToast(failure);
  // The query is not enabled without a usable id and would never finish, so the status is set to
  // an error here.
  return { data, status: isBookId(id) ? status : 'error', reload };
}

export function useHandbookOptionsQuery() {
  const options = envelopeQuery({
    queryKey: ['handbook-options'],
    load: () => api.getHbOptions<HandbookOptions>(),
    staleTime: ONE_MONTH,
    gcTime: ONE_MONTH,
    refusal: '获取资料筛选项失败',
    retry: RETRIES,
  });
  return useQuery(options, queryClient).data?.data ?? EMPTY_HANDBOOK_OPTIONS;
}

export function useHandbookListQuery({ keyword, type, order }: BookFilter & { keyword?: string }) {
  return usePagedQuery(
    pagedEnvelopeQuery({
      // Codes come as texts from an address and as numbers from the options.
      queryKey: ['handbook-list', keyword ?? '', String(type ?? ''), String(order ?? 0)],
      // An empty keyword is sent and a missing one is left out, yet both share a key. Whichever
      // asks first fills the entry for both.
      load: (page) =>
        api.getHbList<ServerPage<HandbookItem>>({
          ...(keyword !== undefined && { keyword }),
          listtype: E_BOOKS,
          type: type ?? '',
          order: order ?? 0,
          page_size: 20,
          page,
        }),
      read: readPage<HandbookItem>,
      staleTime: HOUR / 2,
      gcTime: DAY,
      refusal: '获取资料列表失败',
    }),
  );
}

export function useHandbookDetailQuery(id: Id | undefined, userId: UserId) {
  const options = envelopeQuery({
    queryKey: keyOf(userId, 'detail', String(id)),
    // An envelope can arrive in good order without a book in it. Setting its data to null turns
    // that into a failure, so the page shows an error and not an empty book.
    async load() {
      const answer = await api.getEHbDetail<{ handbook?: HandbookDetail | null }>({ id });
      return answer.data?.handbook ? answer : { ...answer, data: null };
    },
    staleTime: HOUR / 2,
    gcTime: DAY,
    refusal: '获取资料详情失败',
  });
  // Only `data` is unpacked into `book`; status and reload pass through unchanged.
  const { data, ...answer } = useBook(id, options);
  return { ...answer, book: data?.handbook };
}

export function useHandbookReaderQuery(id: Id | undefined, userId: UserId) {
  const options = envelopeQuery({
    queryKey: keyOf(userId, 'reader', String(id)),
    load: () => api.getEHbViewDetail<HandbookReaderContent>({ id }),
    staleTime: DAY,
    gcTime: 7 * DAY,
    refusal: '获取资料阅读内容失败',
  });
  return useBook(id, options);
}

export function useHandbookShelfQuery(userId: UserId) {
  const options = envelopeQuery({
    queryKey: handbookShelfQueryKey(userId),
    load: () => api.getEHbShelf<HandbookItem[]>(),
    staleTime: HOUR / 2,
    gcTime: HOUR,
    refusal: '获取我的在读失败',
    mayBeEmpty: true,
  });
  // Waits for a student, with null and undefined both meaning none. Unlike a missing book id this
  // is no error: the status stays at loading while the page leads to the login.
  const shelf = useCachedAnswer(options, userId != null);
  useFailureToast(shelf.failure);
  return shelf;
}

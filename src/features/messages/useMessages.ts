import { useEffect } from 'react';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { useMsgCenterCategoriesQuery, useMsgCenterListInfiniteQuery } from './queries';
import { categoriesOf } from './readMarks';

/** The categories and the list of one of them, which show together or not at all. */
export function useMessages(userId: number | undefined, type: number) {
  const query = useMsgCenterCategoriesQuery(userId);
  const list = useMsgCenterListInfiniteQuery(userId, type);

  // The cache remembers a failure of an earlier visit until it has asked again.
  const failure = query.isFetchedAfterMount && !query.isFetching ? query.error : null;
  useEffect(() => {
    if (failure) toast.error(failure.message);
  }, [failure]);

  let status: LoadingStatus = query.data ? list.status : 'loading';
  if (failure || list.status === 'error') status = 'error';

  return {
    categories: categoriesOf(query.data),
    list,
    status,
    reload: () => void Promise.all([query.refetch(), list.reload()]),
  };
}

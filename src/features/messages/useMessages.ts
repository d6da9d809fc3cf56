import { useFailureToast } from '#/ui/loading/useFailureToast';
import { useMsgCenterCategoriesQuery, useMsgCenterListInfiniteQuery } from './queries';
import { categoriesOf } from './readMarks';

/** The categories and the list of one of them, which show together or not at all. */
export function useMessages(userId: number | undefined, type: number) {
  const categories = useMsgCenterCategoriesQuery(userId);
  const list = useMsgCenterListInfiniteQuery(userId, type);

  useFailureToast(categories.failure);
  const hasFailed = categories.failure !== null || list.status === 'error';
  const isWaiting = categories.status === 'loading';

  return {
    categories: categoriesOf(categories.data),
    list,
    status: hasFailed ? 'error' : isWaiting ? 'loading' : list.status,
    reload: () => void Promise.all([categories.reload(), list.reload()]),
  };
}

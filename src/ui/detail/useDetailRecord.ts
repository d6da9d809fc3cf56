import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { toast } from '#/core/toast/toast';
import { useAnswer } from '../page/useAnswer';

/**
 * The record of a detail page that comes in one answer.
 * @param onLoaded runs before the page is drawn
 */
export function useDetailRecord<Data>(
  id: Id,
  load: (id: Id) => Promise<ApiResponse<Data>>,
  onLoaded: (record: Data) => void,
) {
  const ask = async () => {
    const answer = await load(id);
    if (answer.code === 0 && answer.data) onLoaded(answer.data);
    return answer;
  };
  const { status, data, reload } = useAnswer(id, ask, {
    onFail: (message) => toast.error(message || '出错了，请重试'),
  });
  return { record: data ?? null, status, onRefresh: reload };
}

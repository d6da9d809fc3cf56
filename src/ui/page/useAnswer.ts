import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { errorText } from '#/core/text/errorText';
import { useLoaded } from './useLoaded';

type Options = { spinsAgain?: boolean; keepsShown?: boolean; onFail?: (message: string) => void };

/** `useLoaded` for one call about one subject. Without an id it has failed from the start. */
export function useAnswer<Data>(
  id: Id | undefined,
  call: (id: Id) => Promise<ApiResponse<Data>>,
  { onFail, ...options }: Options = {},
) {
  const { value, status, reload } = useLoaded(
    async (isWanted) => {
      if (!id) return null;
      const answer = await call(id).catch((error) => ({
        code: 1,
        message: errorText(error),
        data: null,
      }));
      if (answer.code === 0) return answer;
      if (isWanted()) onFail?.(answer.message);
      return null;
    },
    { ...options, question: id },
  );
  return { data: value?.data, status: id ? status : 'error', reload };
}

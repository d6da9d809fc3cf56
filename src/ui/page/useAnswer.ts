import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { errorText } from '#/core/text/errorText';
import { withData } from '#/core/values/withData';
import { useLoaded } from './useLoaded';

type Options = {
  /** A success without data is no failure. */
  mayBeEmpty?: boolean;
  spinsAgain?: boolean;
  keepsShown?: boolean;
  onFail?: (message: string) => void;
};

/** `useLoaded` for one call about one subject. Without an id it has failed from the start. */
export function useAnswer<Data>(
  id: Id | undefined,
  call: (id: Id) => Promise<ApiResponse<Data>>,
  { mayBeEmpty = false, onFail, ...options }: Options = {},
) {
  const { value, status, reload } = useLoaded(
    async (isWanted) => {
      if (!id) return null;
      const given = await call(id).catch((error) => ({
        code: 1,
        message: errorText(error),
        data: null,
      }));
      const answer = mayBeEmpty ? given : withData(given);
      if (answer.code === 0) return answer;
      if (isWanted()) onFail?.(answer.message);
      return null;
    },
    { ...options, question: id },
  );
  return { data: value?.data, status: id ? status : 'error', reload };
}

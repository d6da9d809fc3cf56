import { useQuery } from '@tanstack/react-query';
import type { envelopeQuery } from '#/api/envelopeQuery';
import { queryClient } from '#/core/cache/queryClient';
import { failureOf } from '../loading/failureOf';
import { statusOf } from '../loading/statusOf';

/** `useAnswer` for a cached record, which a failed reload leaves on show. `useFailureToast` tells its `failure`. */
export function useCachedAnswer<Data>(
  options: ReturnType<typeof envelopeQuery<Data>>,
  enabled = true,
) {
  const query = useQuery({ ...options, enabled }, queryClient);
  return {
    data: query.data?.data,
    status: statusOf(query),
    failure: failureOf(query),
    async reload() {
      if (enabled) await query.refetch();
    },
  };
}

import type { LoadingStatus } from './LoadingView';

type Query = { data: unknown; isError: boolean; isFetching: boolean };

/** What a cached query's screen shows: data stays over a failed reload, and 刷新 brings the spinner back. */
export function statusOf({ data, isError, isFetching }: Query): LoadingStatus {
  if (data !== undefined) return 'success';
  return isError && !isFetching ? 'error' : 'loading';
}

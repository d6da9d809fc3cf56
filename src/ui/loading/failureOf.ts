type Query = { error: Error | null; isFetchedAfterMount: boolean; isFetching: boolean };

/** The cache remembers a failure of an earlier visit until it has asked again: only this visit's counts. */
export const failureOf = ({ error, isFetchedAfterMount, isFetching }: Query) =>
  isFetchedAfterMount && !isFetching ? error : null;

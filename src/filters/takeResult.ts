/**
 * A list's query after a panel has confirmed. Panels return what they were given, the open bar included, or
 * their own fields alone: so lay the result over the query, and close the bar last.
 */
export const takeResult = <Query extends object, Result extends object>(
  query: Query,
  result: Result,
): Query & Result & { show: false } => ({ ...query, ...result, show: false });

type WithoutNulls<T> = { [Field in keyof T]: Exclude<T[Field], null> };

/** A record whose null fields are missing, so that defaults take their place. */
export const withoutNulls = <T extends object>(record: T | null | undefined) =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => value !== null)) as Partial<
    WithoutNulls<T>
  >;

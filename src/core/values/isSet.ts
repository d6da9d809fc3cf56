/** A flag or figure of the server or of an address, which may write 0 as "0" or "0.00". */
export const isSet = <T>(value: T): value is NonNullable<T> =>
  Boolean(value) && Number(value) !== 0 && value !== 'false';

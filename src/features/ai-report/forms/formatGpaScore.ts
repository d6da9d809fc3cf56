/** Without the zeros that end a fraction: 85.50 is 85.5, and 85.00 is 85. */
export const formatGpaScore = (value: unknown) =>
  String(value ?? '').replace(/\.0+$|(\.\d*[1-9])0+$/, '$1') || '-';

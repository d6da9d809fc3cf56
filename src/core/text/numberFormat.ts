/** Groups whole numbers by thousands; digits behind a letter or a point stay as they are. */
export const numberFormat = (value?: number | string | null): string =>
  String(value || 0).replace(/(^|\s)\d+/g, (run) => run.replace(/\B(?=(\d{3})+$)/g, ','));

import { numberFormat } from '#/core/text/numberFormat';

/** 1,234,567; nothing for a count that nobody knows. */
export const formatCount = (count?: number | null) => (count == null ? '' : numberFormat(count));

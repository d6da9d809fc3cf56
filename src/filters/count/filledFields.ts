import type { Fields } from '#/api/types';

/** What the server is to filter by: 0 is a value, emptiness is none. */
export const filledFields = (fields: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value || value === 0));

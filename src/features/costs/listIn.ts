/** The cost service sends an empty record, or nothing, for a list without rows. */
export const listIn = <Row>(list?: readonly Row[] | null): readonly Row[] =>
  Array.isArray(list) ? list : [];

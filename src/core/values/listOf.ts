/** The server may write an empty list as a record, as a text or not at all. */
export const listOf = <Item>(list?: Item[] | null): Item[] => (Array.isArray(list) ? list : []);

/** An id or a type's code: a number in the server's records, a text in addresses. */
export type Id = number | string;

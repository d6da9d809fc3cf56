/** The server writes some numbers as text. The named ones are numbers in the copy; what is none stays as it is. */
export const withNumbers = <T extends object>(record: T, ...fields: (keyof T)[]): T => ({
  ...record,
  ...Object.fromEntries(
    fields
      .filter((field) => record[field] != null && !Number.isNaN(Number(record[field])))
      .map((field) => [field, Number(record[field])]),
  ),
});

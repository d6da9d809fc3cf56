/** The ids that a field of the query holds, as text: "3,1,7". */
export const idsIn = (field: unknown): string[] =>
  String(field ?? '')
    .split(',')
    .filter(Boolean);

export const holds = (field: unknown, id: unknown) => idsIn(field).includes(String(id));

export const without = (field: unknown, ...ids: unknown[]) =>
  idsIn(field)
    .filter((one) => !ids.some((id) => String(id) === one))
    .join(',');

/** Takes the id out, or adds it at the end. */
export const toggle = (field: unknown, id: unknown) =>
  holds(field, id) ? without(field, id) : [...idsIn(field), id].join(',');

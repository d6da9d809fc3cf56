/** The values of a filter's choice, which is written "3,1,7". */
export const idsIn = (choice: unknown) =>
  String(choice ?? '')
    .split(',')
    .filter(Boolean);

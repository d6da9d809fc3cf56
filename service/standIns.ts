import type { Fields } from './family.ts';

/** The debug page names two programmes and a case of the real server. Here these stand for them. */
const STAND_INS = new Map([
  ['63059', '1'],
  ['72114', '37'],
  ['48698', '1'],
]);

export const withStandIns = (fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      (/id/i.test(name) && STAND_INS.get(String(value))) || value,
    ]),
  );

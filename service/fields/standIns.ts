import type { Fields } from '../family.ts';

/** The debug page names two programmes and a case of the real server. Here these stand for them. */
const STAND_INS = new Map([
  ['63059', '1'],
  ['72114', '37'],
  ['48698', '1'],
]);

/** Also inside lists of records, such as the programmes that are followed in one go. */
function withStandIn(name: string, value: unknown): unknown {
  if (!Array.isArray(value)) return (/id/i.test(name) && STAND_INS.get(String(value))) || value;
  return value.map((item) => (item?.constructor === Object ? withStandIns(item) : item));
}

export const withStandIns = (fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, withStandIn(name, value)]),
  );

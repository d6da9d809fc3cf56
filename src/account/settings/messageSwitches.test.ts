import { type Category, idToSend, withSwitch } from './messageSwitches';

/** "1 10": a category that is on, its first part too, its second not. */
const category = (states: string): Category => {
  const [open, parts] = states.split(' ');
  const children = parts && [...parts].map((one, id) => ({ id, name: '', open: Number(one) }));
  return { id: 9, name: '', open: Number(open), children: children || undefined };
};
const statesOf = ({ open, children }: Category) =>
  `${open} ${(children ?? []).map((part) => part.open).join('')}`.trim();

test.each([
  ['a category alone', '1', null, 0, '0', 9],
  ['a category with its parts', '0 010', null, 1, '1 111', 9],
  ['one of several parts', '1 11', 0, 0, '1 01', 0],
  ['the last part left on', '1 10', 0, 0, '0 00', 9],
  ['the only part', '1 1', 0, 0, '0 0', 0],
  ['a part that comes back', '1 01', 0, 1, '1 11', 0],
] as const)('%s', (_case, before, part, open, after, sent) => {
  const asked = category(before);
  const pressed = part === null ? null : (asked.children?.[part] ?? null);
  expect(statesOf(withSwitch(asked, pressed, open))).toBe(after);
  expect(idToSend(asked, pressed, open)).toBe(sent);
});

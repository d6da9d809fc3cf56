import { idsIn } from './idsIn.ts';

/** Tells whether a value is among a filter's choice. Nothing chosen lets all through. */
export function anyOf(choice: unknown): (value: string | number) => boolean {
  const chosen = idsIn(choice);
  return (value) => chosen.length === 0 || chosen.includes(String(value));
}

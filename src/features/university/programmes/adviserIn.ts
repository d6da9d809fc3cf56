/*
 * Turns a JSON text into a consultant with fields of fixed types, or into null. Parsing and the
 * check of the shape come first; then each field is converted on its own, so one bad field leaves
 * the others as they are.
 */
import { isRecord } from '#/core/values/isRecord';
import type { BoothAdviser } from '#/ui/detail/FooterConsultantAB';

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

function parsed(json: unknown): unknown {
  try {
    return JSON.parse(textOf(json));
  } catch {
    return null;
  }
}

/** The consultant in an address. Anybody can write one, so every field is brought into its form. */
export function adviserIn(json: unknown): BoothAdviser | null {
  const fields = parsed(json);
  // Valid JSON may still be no record: 7 and [1] both parse, and both give null.
  if (!isRecord(fields) || Array.isArray(fields)) return null;
  // Number gives NaN for a text that is no number, and || turns that into 0, while "3" gives 3.
  return {
    id: Number(textOf(fields.id)) || 0,
    name: textOf(fields.name),
    position: textOf(fields.position),
    level: textOf(fields.level),
    ava: textOf(fields.ava),
    talk_number: Number(textOf(fields.talk_number)) || 0,
    booth_record_id: textOf(fields.booth_record_id || ''),
    exclusive_id: textOf(fields.exclusive_id || ''),
  };
}

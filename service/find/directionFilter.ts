import type { Direction } from '../data/directions.ts';
import type { Fields } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';

/** Whole classes and single directions add up. A direction "0" means that none was chosen. */
export function directionFilter(fields: Fields): (direction: Direction) => boolean {
  const classes = idsIn(fields.major_first_cate);
  const directions = idsIn(fields.major_cate_ids).filter((id) => id !== '0');
  const isOpen = classes.length + directions.length === 0;
  return ({ id, studyClass }) =>
    isOpen || directions.includes(String(id)) || classes.includes(String(studyClass.id));
}

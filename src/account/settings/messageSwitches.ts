import type { Id } from '#/api/catalogue/Id';

/** `open` is 0 while the student gets no such notices. */
export type SubCategory = { id: Id; name: string; open: number };
export type Category = SubCategory & { children?: SubCategory[] | null };
export type Group = { name: string; children?: Category[] | null };

/**
 * A category takes its parts along. One of its parts, `part`, only ever takes it along when none is left on.
 */
export function withSwitch(category: Category, part: SubCategory | null, open: 0 | 1): Category {
  const children = (category.children ?? []).map((one) =>
    part === null || one.id === part.id ? { ...one, open } : one,
  );
  const follows = part === null || children.every((one) => String(one.open) === '0');
  return { ...category, children, open: follows ? open : category.open };
}

/** Which of the two the server is told of. It closes a category with its only part by itself. */
export function idToSend(category: Category, part: SubCategory | null, open: 0 | 1): Id {
  const isLastOfMany =
    (category.children ?? []).length > 1 && String(withSwitch(category, part, open).open) === '0';
  return part && !isLastOfMany ? part.id : category.id;
}

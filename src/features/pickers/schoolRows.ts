import { isRecord } from '#/core/values/isRecord';
import type { PickedSchool } from '#/navigation/schoolMajorPick';

export type SchoolRow = PickedSchool & { sectionTitle: string; showSectionTitle: boolean };

const byLetter = (one: string, other: string) =>
  Number(one === '') - Number(other === '') || one.localeCompare(other);

/** The server's sections as one list; schools without an initial come last. */
export function schoolRows(sections: unknown): SchoolRow[] {
  if (!isRecord(sections)) return [];
  return Object.keys(sections)
    .sort(byLetter)
    .flatMap((sectionTitle) => {
      const schools = sections[sectionTitle];
      return (Array.isArray(schools) ? schools : []).map((school: PickedSchool, index) => ({
        ...school,
        sectionTitle,
        showSectionTitle: index === 0 && sectionTitle !== '',
      }));
    });
}

/** The letters of the index, each with the place of its first row. */
export const letterPositions = (rows: readonly SchoolRow[]) =>
  rows.flatMap(({ sectionTitle, showSectionTitle }, position) =>
    showSectionTitle ? [{ letter: sectionTitle, position }] : [],
  );

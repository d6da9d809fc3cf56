import {
  type AreaOption,
  appConfig,
  type MajorClassGroup,
  type PositionGroup,
} from '#/api/appConfig';
import { classGroups, withChildren } from './classGroups';
import { MapCaseMore } from './listFilterTables';
import type { FilterGroup } from './types';

/** What the panels of the lists offer. */
export type OptionTables = {
  /** The regions. */
  options: readonly AreaOption[];
  caseMoreOption: readonly FilterGroup[];
  /** The columns of the articles. */
  OptionInfo: readonly { id: number; name: string }[];
  majorList: readonly MajorClassGroup[];
  positionPubtypes: readonly PositionGroup[];
  /** Why there are no regions, in words for the student. */
  regionsError?: string;
  /** Some of the tables couldn't be had. What has come stays with the app, so asking again costs only those. */
  isPartial?: boolean;
};

export const NO_TABLES: OptionTables = {
  options: [],
  caseMoreOption: MapCaseMore,
  OptionInfo: [],
  majorList: [],
  positionPubtypes: [],
};

/** All tables at once. One that can't be had is empty, or the app's own. */
export async function loadOptionTables(): Promise<OptionTables> {
  const answers = await Promise.all([
    appConfig.options(),
    appConfig.caseFilter(),
    appConfig.articleTypes(),
    appConfig.categoryClass(),
    appConfig.positionPubtypes(),
  ]);
  const [regions, cases, columns, classes, jobs] = answers;
  return {
    options: regions.data ?? [],
    caseMoreOption: cases.data?.length
      ? cases.data.map((group) => ({ ...group, child: group.child ?? [] }))
      : MapCaseMore,
    OptionInfo: (columns.data ?? []).map(({ type, name }) => ({ id: type, name })),
    majorList: classGroups(classes.data ?? []),
    positionPubtypes: (jobs.data ?? []).map(withChildren),
    regionsError: regions.code === 0 ? undefined : regions.message,
    isPartial: answers.some(({ code }) => code !== 0),
  };
}

import {
  type AreaOption,
  appConfig,
  type MajorClassGroup,
  type PositionGroup,
} from '#/api/appConfig';
import type { ApiResponse } from '#/api/types';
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

/** All tables at once; `onTable` gets each when it comes. One that can't be had is empty, or the app's own. */
export async function loadOptionTables(
  onTable: (table: Partial<OptionTables>) => void = () => {},
): Promise<OptionTables> {
  const tables = { ...NO_TABLES, isPartial: false };
  async function take<Row>(
    asked: Promise<ApiResponse<Row[]>>,
    read: (rows: Row[]) => Partial<OptionTables>,
  ) {
    const { code, data } = await asked;
    if (code !== 0) tables.isPartial = true;
    const table = read(data ?? []);
    Object.assign(tables, table);
    onTable({ ...table, isPartial: tables.isPartial });
  }
  await Promise.all([
    take(appConfig.options(), (options) => ({ options })),
    take(appConfig.caseFilter(), (groups) => ({
      caseMoreOption: groups.length
        ? groups.map((group) => ({ ...group, child: group.child ?? [] }))
        : MapCaseMore,
    })),
    take(appConfig.articleTypes(), (columns) => ({
      OptionInfo: columns.map(({ type, name }) => ({ id: type, name })),
    })),
    take(appConfig.categoryClass(), (classes) => ({ majorList: classGroups(classes) })),
    take(appConfig.positionPubtypes(), (jobs) => ({ positionPubtypes: jobs.map(withChildren) })),
  ]);
  return tables;
}

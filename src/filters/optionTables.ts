import { useQueries } from '@tanstack/react-query';
import {
  type AreaOption,
  appConfig,
  type MajorClassGroup,
  type PositionGroup,
  tables,
} from '#/api/appConfig';
import { queryClient } from '#/core/cache/queryClient';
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
};

const { options, caseFilter, articleTypes, categoryClass, positionPubtypes } = tables;

/** Asks for what the panels of a bar will offer. What has come once stays with the app. */
export function loadOptionTables() {
  for (const load of Object.values(appConfig)) void load();
}

/** Each table as it is by now. A panel that opens asks again for those that couldn't be had. */
export const useOptionTables = (): OptionTables =>
  useQueries(
    {
      queries: [options, caseFilter, articleTypes, categoryClass, positionPubtypes],
      combine: ([regions, cases, columns, classes, jobs]) => {
        const groups = cases.data?.data ?? [];
        return {
          options: regions.data?.data ?? [],
          caseMoreOption: groups.length
            ? groups.map((group) => ({ ...group, child: group.child ?? [] }))
            : MapCaseMore,
          OptionInfo: (columns.data?.data ?? []).map(({ type, name }) => ({ id: type, name })),
          majorList: classGroups(classes.data?.data ?? []),
          positionPubtypes: (jobs.data?.data ?? []).map(withChildren),
        };
      },
    },
    queryClient,
  );

import { View } from 'react-native';
import type { Fields } from '#/api/types';
import { useOptionTables } from '../optionTables';
import type { ListFilterQuery, PanelMemory } from '../types';
import { type FilterKind, panelFor } from './panelFor';

export type FilterPanelProps = {
  kind: FilterKind;
  tab: number;
  query: ListFilterQuery;
  /** The list's total. */
  count: number;
  previous: PanelMemory;
  /** Go with every count, such as the search word. They never enter the query. */
  countFields?: Fields;
  /** Another way of counting: see `listCount`. */
  newTypeName?: string;
  /** Gets the whole new query. */
  onConfirm: (query: ListFilterQuery) => void;
};

/** The panel behind one title of a bar. */
export function FilterPanel({
  kind,
  tab,
  query,
  countFields = {},
  onConfirm,
  ...given
}: FilterPanelProps) {
  const filter = panelFor(kind, tab);
  const tables = useOptionTables();
  // Some panels return all that they were given.
  const confirm = (result: ListFilterQuery) => {
    const chosen = Object.entries(result).filter(([field]) => !(field in countFields));
    onConfirm({ ...query, ...Object.fromEntries(chosen) });
  };
  return (
    // Another title brings a new panel, also where both are of one kind.
    <View key={`${kind}${tab}`}>
      {filter?.panel(
        {
          ...given,
          query: { ...query, ...countFields },
          typeName: filter.typeName,
          onConfirm: confirm,
        },
        tables,
      )}
    </View>
  );
}

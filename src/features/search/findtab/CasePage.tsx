/*
 * The page of cases: `useFindPage` supplies the filter host, the list's props and the handler for
 * a pressed row, and this component only lays them out. `t` is kept apart from the common props
 * because it belongs to the case query.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { CaseItemV2 } from '#/cards/cases/CaseItemV2';
import { FilterBar } from '#/filters/host/FilterBar';
import { FilterMenu } from '#/filters/host/FilterMenu';
import { PagedList } from '#/ui/lists/PagedList';
import { pageStyles } from './pageStyles';
import { type FindPageProps, useFindPage } from './useFindPage';

export const CasePage = observer(function CasePage({ t, ...page }: FindPageProps & { t: string }) {
  const { host, listProps, openRow } = useFindPage('case', page, { kind: 'caseB', t });
  // The menu comes last so that it is drawn over the list.
  return (
    <View aria-hidden={!page.isCurrent} style={pageStyles.belowHeader}>
      <FilterBar {...host.bar} />
      <PagedList
        {...listProps}
        renderItem={({ item }) => <CaseItemV2 data={item} onPress={openRow} />}
        style={pageStyles.list}
        contentContainerStyle={pageStyles.rows}
      />
      <FilterMenu {...host.menu} />
    </View>
  );
});

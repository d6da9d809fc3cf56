import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { RootNavigation } from '#/navigation/RootNavigation';
import { SafeBtn } from '#/ui/buttons/SafeBtn';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { DocItem } from '../DocItem';
import type { DocExchangeEntry } from '../records';
import { openEntry } from './openEntry';

/** The documents that the student has exchanged. */
export function DocRecord() {
  useVisit(PageNames.DocRecord);
  const list = usePagedList<DocExchangeEntry>('all', (page) => api.getDocRecord(page));
  return (
    <Page title="兑换记录">
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderItem={({ item }) => <DocItem record data={item} onPress={() => openEntry(item)} />}
        empty={<EmptyView title="您还没有兑换记录" />}
        onEndReachedThreshold={0.5}
      />
      {list.status === 'success' && list.items.length === 0 && (
        <SafeBtn onPress={() => RootNavigation.navigate('documents', undefined, { pop: true })}>
          立即兑换
        </SafeBtn>
      )}
    </Page>
  );
}

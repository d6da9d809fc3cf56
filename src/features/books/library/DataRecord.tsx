/*
 * Lists the books that the student has begun and opens each at the page where reading stopped. The
 * student's `info` steers it all: it picks the shelf query, and its absence sends the visitor to
 * the login instead. Page events and clicks are recorded only in the signed-in case.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { BaseStyle } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { footerRecord } from '#/ui/detail/footerRecord';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { EmptyView } from '#/ui/loading/EmptyView';
import { Page } from '#/ui/page/Page';
import { colors } from '#/ui/theme';
import { useHandbookShelfQuery } from '../queries';
import type { HandbookItem } from '../records';
import { BookItem } from './BookItem';

const record = footerRecord({ pageId: PageNames.DataRecord });

/**
 * A book without a `reading_page` opens at page 1.
 */
function readOn({ id, reading_page }: HandbookItem) {
  record(ClickTypes.DataRead, { related_id: id });
  newRouteTo(addressTo('dataread', { id, page: reading_page ?? 1 }));
}

/** The shelf: the books that the student has begun. */
export const DataRecord = observer(function DataRecord() {
  const { info } = useUserStore();
  const { data: books, status, reload } = useHandbookShelfQuery(info?.id_guest);

  useEffect(() => {
    // Returning here keeps a guest from being counted as a visitor and from leaving a back click
    // behind, since the cleanup below is never registered.
    if (!info) return newRouteTo(addressTo('login', { module_tag: 3 }));
    void postClick(EventTypes.PageEvent, PageNames.DataRecord);
    return () => record(ClickTypes.BackBtn);
  }, [info]);

  const ground = contentUrl('mobile/database/detail/detail-bg.png');
  // A shelf without books is a successful answer, so the empty notice depends on the length and
  // not on the status.
  return (
    <Page
      header={<HeaderV2 title="我的在读" backgroundImage={ground} style={BaseStyle.bottomLine} />}
      status={status}
      onRefresh={reload}
    >
      {books?.length ? (
        <FlatList
          data={books}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <BookItem data={item} look="shelf" onPress={() => readOn(item)} />
          )}
          style={styles.list}
          contentContainerStyle={styles.content}
        />
      ) : (
        <EmptyView title="暂无在读记录" />
      )}
    </Page>
  );
});

const styles = StyleSheet.create({
  list: { backgroundColor: colors.page },
  content: { paddingBottom: 30 },
});

/*
 * Loads one of the picker's lists page by page and draws its rows. The selection comes from the
 * parent, so both lists show the same ticks, and taps go back up through the handlers.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { api } from '#/api/catalogue';
import { useUserStore } from '#/core/state/useStores';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { type PkRecordItem, RecordRow } from './RecordRow';
import { type Choice, isChosen } from './selection';

type Props = {
  list_type: number;
  empty: ReactElement;
  selection: readonly Choice[];
  onToggle: (row: PkRecordItem) => void;
  onOpen: (row: PkRecordItem) => void;
  onScroll: (event: NativeScrollEvent) => void;
};

/** One page of the picker. It loads, and fails, on its own. */
export const RecordList = observer(function RecordList({
  list_type,
  empty,
  selection,
  onScroll,
  ...actions
}: Props) {
  // Worked out once for the whole list. The rows get a plain boolean, which their memo can
  // compare.
  const showsFees = showsConsultEntries(useUserStore().info);
  const list = usePagedList<PkRecordItem>(list_type, (page) =>
    api.compareRecordMajor({ page, page_size: 20, list_type }),
  );
  // `actions` holds `onToggle` and `onOpen` just as the parent gave them. Wrapping them in arrows
  // here would make new functions at every drawing and redraw all the rows.
  return (
    <PagedList
      list={list}
      keyOf={({ id }) => id}
      empty={empty}
      onEndReachedThreshold={0.5}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      renderItem={({ item }) => (
        <RecordRow
          row={item}
          isSelected={isChosen(selection, item.id)}
          showsFees={showsFees}
          {...actions}
        />
      )}
    />
  );
});

import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonRows } from '#/cards/schools/SkeletonRows';
import { PD_14 } from '#/core/device/layout';
import { PagedList } from '#/ui/lists/PagedList';
import { EmptyView } from '#/ui/loading/EmptyView';

/** From a tap on a title until its panel opens: time for the bar to reach the header. */
export const PANEL_DELAY = 500;

type Props<Row> = Omit<ComponentProps<typeof PagedList<Row>>, 'renderItem'> & {
  card: (row: Row) => ReactElement;
  /** The word for what is listed. */
  noun: string;
};

/** The cards that scroll under `FloatingFilters`. Their cover is the list's header. */
export const ListUnderCover = observer(function ListUnderCover<Row>({
  card,
  noun,
  ...paged
}: Props<Row>) {
  return (
    <PagedList
      {...paged}
      renderItem={({ item }) => <View style={styles.row}>{card(item)}</View>}
      loading={<SkeletonRows />}
      empty={<EmptyView title={`暂无相关${noun}`} style={styles.empty} />}
      foot={{ backgroundColor: 'transparent' }}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: PD_14 },
  empty: { justifyContent: 'flex-start', paddingTop: 50, backgroundColor: 'transparent' },
});

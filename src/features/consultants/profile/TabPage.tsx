import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListFoot } from '#/ui/lists/ListFoot';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { LoadingView } from '#/ui/loading/LoadingView';

type Props<Row> = {
  list: PagedRows<Row>;
  renderRow: (row: Row) => ReactNode;
  onHeight: (height: number) => void;
};

/** A tab's rows. They lie in the page's own scroll, so all of them are drawn. */
export function TabPage<Row>({ list, renderRow, onHeight }: Props<Row>) {
  const { items, status } = list;
  return (
    <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      {items.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows are only ever appended, and evaluations have no id
        <Fragment key={index}>{renderRow(row)}</Fragment>
      ))}
      {status === 'error' ? (
        <View style={styles.failure}>
          <LoadingView loadingStatus="error" failureTop={40} onRefresh={() => void list.reload()} />
        </View>
      ) : (
        <ListFoot list={list} isInPage />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ failure: { height: 380 } });

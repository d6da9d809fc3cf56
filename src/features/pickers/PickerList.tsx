/*
 * Renders the list shared by the school and major pickers. Rows get their keys in one pass over
 * the whole list, and the status decides what fills the space when there are none.
 */
import type { ReactElement, Ref } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { type LoadingStatus, LoadingView } from '#/ui/loading/LoadingView';
import { hidesKeyboard } from '#/ui/page/hidesKeyboard';

type Props<Row> = Pick<
  FlatListProps<Row>,
  'renderItem' | 'getItemLayout' | 'initialNumToRender'
> & {
  /**
   * Not taken out by the component, so it reaches the FlatList with the other props and lets a
   * screen scroll the list.
   */
  ref?: Ref<FlatList<Row>>;
  rows: readonly Row[];
  status: LoadingStatus;
  onRefresh: () => void;
  /** Once the server has answered. */
  empty: ReactElement | false;
};

/**
 * The order matters: the first field that is neither null nor undefined gives the key.
 */
const KEY_FIELDS = ['major_id', 'id', 'school_id', 'college_id', 'name'];

/**
 * A row with id 5 and a name but no major_id gets "5". A row with none of the fields falls back to
 * its index.
 */
const keyOf = (row: Record<string, unknown>, index: number) =>
  String(KEY_FIELDS.map((field) => row[field]).find((value) => value != null) ?? index);

/** Rows that take the first tap while the keyboard is up. A failure shows only where no rows stand. */
export function PickerList<Row extends Record<string, unknown>>({
  rows,
  status,
  onRefresh,
  empty,
  ...others
}: Props<Row>) {
  // Two rows may carry the same id, so keys are settled for all rows together and then looked up
  // by index.
  const keys = uniqueKeys(rows.map(keyOf));
  const failure = <LoadingView loadingStatus="error" failureTop={80} onRefresh={onRefresh} />;
  return (
    <FlatList
      {...others}
      data={rows}
      keyExtractor={(_, index) => keys[index] ?? ''}
      {...hidesKeyboard}
      contentContainerStyle={rows.length > 0 ? hidesKeyboard.contentContainerStyle : styles.empty}
      ListEmptyComponent={
        { loading: undefined, error: failure, success: empty || undefined }[status]
      }
    />
  );
}

const styles = StyleSheet.create({ empty: { flexGrow: 1 } });

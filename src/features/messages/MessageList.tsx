/*
 * Wraps `PagedList` with defaults for message lists, among them room at the bottom for the safe
 * area.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PagedList } from '#/ui/lists/PagedList';
import { colors, spaces } from '#/ui/theme';

export function MessageList<Row>(props: ComponentProps<typeof PagedList<Row>>) {
  const { bottom } = useSafeAreaInsets();
  // The caller's props are spread last and replace defaults of the same name whole. Passing a
  // `contentContainerStyle`, for example, drops the bottom inset unless the caller adds it.
  return (
    <PagedList
      initialNumToRender={100}
      onEndReachedThreshold={0.5}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListFooterComponentStyle={styles.foot}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.page },
  foot: { paddingVertical: spaces.s },
});

/*
 * Shows the model's rows in a long list, with a loading or error view laid over it while the
 * status isn't 'success'. The model gives out no rows in that time, so the description and the
 * foot go too. Further pages are asked for on nearing the end, or from the foot after a failure.
 * One contact modal serves the whole list through a ref passed to the cards.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { createAdaptiveStyleSheet, HEIGHT } from '#/core/device/layout';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { ListFoot } from '#/ui/lists/ListFoot';
import { LongList } from '#/ui/lists/LongList';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import type { LibraryHeaderControl } from '#/ui/scroll/useLibraryHeader';
import { Text } from '#/ui/text/Text';
import { AdviserIteam } from './AdviserIteam';
import type { AdviserLibrary } from './AdviserLibrary';

type Props = { library: AdviserLibrary; header: LibraryHeaderControl };

/**
 * The pill and its pointer share this colour so that they look like one shape.
 */
const PEACH = '#FFEFE0';

/** The library's list, and what covers it while there are no rows of the present query. */
export const AdviserRows = observer(function AdviserRows({ library, header }: Props) {
  // A single handle for the list: a card's press reaches the same modal whichever row it is in.
  const contact = useRef<CallModalHandle>(null);
  const { rows, status, tab, type } = library;
  const hasRows = rows.length > 0;

  const description = (
    <View style={styles.pill}>
      <View style={styles.pointer} />
      <Text numberOfLines={1} style={styles.description}>
        {type?.desc}
      </Text>
    </View>
  );
  // Gets `more` for trying again: after a failed page, reaching the end no longer loads by itself.
  // It counts as idle while the tab has no request under way.
  const foot = (
    <ListFoot
      list={{ items: rows, end: tab.isEnd, hasFailed: tab.hasFailed, more: library.more }}
      isIdle={!tab.request}
      loadingText="加载中..."
      endText="没有更多了"
      backgroundColor="transparent"
      style={styles.foot}
    />
  );
  // No `ListEmptyComponent`: the list would report that one's height as its own, and the header would grow again.
  const empty =
    status !== 'success' ? undefined : (
      <View style={{ height: HEIGHT - header.listTop }}>
        <EmptyView title="暂无相关数据" style={styles.empty} />
      </View>
    );

  // Without the hasFailed check, a refused page would be asked for again whenever the end came
  // near. The model itself turns down calls made during a request or after the last page. The list
  // stays mounted under the loading view, so the header keeps the list it scrolls.
  return (
    <>
      <LongList
        {...header.list}
        contentContainerStyle={[header.list.contentContainerStyle, styles.content]}
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <AdviserIteam adviser={item} t="1001" contact={contact} />}
        ListHeaderComponent={hasRows && type?.desc ? description : undefined}
        ListFooterComponent={hasRows ? foot : empty}
        onEndReached={() => hasRows && !tab.hasFailed && library.more()}
        onEndReachedThreshold={0.4}
        windowSize={11}
        keyboardShouldPersistTaps="handled"
      />
      {status !== 'success' && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingView loadingStatus={status} onRefresh={library.reload} />
        </View>
      )}
      <CallModal ref={contact} pageInfo={{ page: PageNames.AdviserList }} />
    </>
  );
});

/**
 * The pointer is a 10-point square turned by 45 degrees. Its centre lies 1 below the pill's top
 * edge (-4 + 5) and its corner reaches about 7 from there, so a tip of some 6 points shows, within
 * the pill's top margin of 12.
 */
const styles = createAdaptiveStyleSheet({
  content: { paddingHorizontal: 14, paddingBottom: 12 },
  pill: { marginTop: 12, paddingHorizontal: 14, borderRadius: 14, backgroundColor: PEACH },
  pointer: {
    position: 'absolute',
    top: -4,
    left: 44,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
    backgroundColor: PEACH,
  },
  description: { fontSize: 12, lineHeight: 28, color: '#E06A12' },
  foot: { height: 44, justifyContent: 'center' },
  empty: { backgroundColor: 'transparent' },
});

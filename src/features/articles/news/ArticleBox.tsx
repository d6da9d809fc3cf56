/*
 * Shows the feed of one category as a list that loads more near its end. The loader and the press
 * handler come from useArticleFeed, and as an observer the component renders again when the loader
 * state it reads changes. The foot tells of failure, emptiness or progress. A homeArticleTop event
 * brings the list back to its start.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { FlatList, type NativeScrollEvent, StyleSheet } from 'react-native';
import type { ArticleCategoryTab } from '#/api/records/home';
import { ArticleFeedRow } from '#/cards/news/ArticleFeedRow';
import { rowId } from '#/cards/news/articleFeed';
import { feedKinds } from '#/cards/news/feedKinds';
import { useArticleFeed } from '#/cards/news/useArticleFeed';
import { HEIGHT } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { ListFoot } from '#/ui/lists/ListFoot';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { LoadingError } from '#/ui/loading/LoadingError';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = { item: ArticleCategoryTab; index: number; isShown: boolean };

const kind = feedKinds.news;
/**
 * Up to this many rows, the foot gets extra room below it.
 */
const FEW_ROWS = 5;

/** Recommended cards have their fold icon here too, but nothing to offer behind it. */
const changeShadow = () => {};

/**
 * True with at most 100 points left below the view. For a content of 2000 and a view of 700, that
 * is from an offset of 1200 on.
 */
const isAtEnd = ({ contentSize, contentOffset, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - layoutMeasurement.height <= 100;

/** The articles of one category. */
export const ArticleBox = observer(function ArticleBox({ item, index, isShown }: Props) {
  const { loader, open } = useArticleFeed(item, { index, isShown, kind });
  const { list, type, is_end } = loader.feed;

  const scroller = useRef<FlatList>(null);
  // Whatever events.on returns becomes the cleanup of the effect. The ref is read when the event
  // comes, not when the listener is set, so the empty dependencies are enough. Every mounted box
  // listens, not just the shown one.
  useEffect(
    () => events.on('homeArticleTop', () => scroller.current?.scrollToOffset({ offset: 0 })),
    [],
  );

  const footer = () => {
    // Failure is asked first, so a feed that failed before its first row offers a retry and does
    // not claim to be empty. An empty feed that has not reached its end falls through to ListFoot.
    if (loader.isFailed) return <LoadingError onRefresh={loader.retry} />;
    if (is_end && list.length === 0) return <Text style={styles.nothing}>暂无数据</Text>;
    return (
      <ListFoot
        list={loader.rows}
        evenEmpty
        backgroundColor="transparent"
        style={list.length <= FEW_ROWS && styles.roomBelow}
      />
    );
  };

  // The keys are made for the whole list in one go and looked up by place, as a single row cannot
  // tell whether its id occurs twice.
  const keys = uniqueKeys(list.map(rowId));
  // The end is watched in two ways: onEndReached does not fire again while the content keeps its
  // length, whereas onScroll asks at each event near the end. So onEnd may be called many times in
  // a row. The foot is passed as an element and not as a component, since a function made anew in
  // each render would mount it afresh.
  return (
    <FlatList
      ref={scroller}
      data={list}
      keyExtractor={(_, place) => keys[place] ?? ''}
      renderItem={({ item: row, index: place }) => (
        <ArticleFeedRow
          data={row}
          type={type}
          index={place}
          kind={kind}
          onPress={open}
          changeShadow={changeShadow}
        />
      )}
      ListFooterComponent={footer()}
      // A list that has failed changes its length with its foot, and would ask again for ever.
      onEndReached={() => loader.status !== 'refused' && loader.onEnd()}
      onEndReachedThreshold={0.3}
      onScroll={({ nativeEvent }) => isAtEnd(nativeEvent) && loader.onEnd()}
      scrollEventThrottle={16}
      initialNumToRender={6}
      windowSize={7}
      nestedScrollEnabled
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.rows}
    />
  );
});

const styles = StyleSheet.create({
  rows: { paddingTop: 4, paddingBottom: 20 },
  roomBelow: { paddingBottom: 400 },
  nothing: {
    marginTop: 40,
    marginBottom: HEIGHT,
    fontSize: 14,
    textAlign: 'center',
    color: colors.faint,
  },
});

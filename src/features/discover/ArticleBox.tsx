import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import type { ArticleCategoryTab, SpecialTopic } from '#/api/records/home';
import { ArticleFeedRow } from '#/cards/news/ArticleFeedRow';
import { LATEST, RECOMMENDED, rowId } from '#/cards/news/articleFeed';
import { CARD_GAP } from '#/cards/news/cardFrame';
import { feedKinds } from '#/cards/news/feedKinds';
import { SpecialTopics } from '#/cards/news/SpecialTopics';
import { useArticleFeed } from '#/cards/news/useArticleFeed';
import { WIDTH } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useHomeStore } from '#/core/state/useStores';
import { ListFoot } from '#/ui/lists/ListFoot';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { LoadingError } from '#/ui/loading/LoadingError';
import { colors } from '#/ui/theme';
import { LEAST_HEIGHT } from './tabPlaces';

type Props = {
  item: ArticleCategoryTab;
  /** Among the tabs. */
  index: number;
  /** Only the shown box loads. */
  isShown: boolean;
  setCurrentTabHeight: (index: number, height: number) => void;
};

const TOPIC_ROW = 1;
const FIND = { id: PageNames.Find };

const countReader = (topic: SpecialTopic) =>
  stores.homeStore.setSpecialTopics({
    isShow: true,
    data: { ...topic, reading: Number(topic.reading ?? 0) + 1 },
  });

/** The articles of one category. The page around it scrolls, and says when to go on. */
export const ArticleBox = observer(function ArticleBox({
  item,
  index,
  isShown,
  setCurrentTabHeight,
}: Props) {
  const kind = feedKinds.discover;
  const { loader, open } = useArticleFeed(item, { index, isShown, kind });
  const { feed, isLoading, isFailed } = loader;

  const { specialTopics } = useHomeStore();
  const isCurated = index === 0 && (feed.type === RECOMMENDED || feed.type === LATEST);
  const topic = isCurated && specialTopics.isShow ? specialTopics.data : null;

  useEffect(() => events.on('scrollToEnd', loader.onEnd), [loader]);
  useEffect(
    () => (isShown ? events.on('articleBoxRefresh', loader.refresh) : undefined),
    [loader, isShown],
  );

  const keys = uniqueKeys(feed.list.map(rowId));
  return (
    <View style={styles.page}>
      <View
        onLayout={({ nativeEvent }) => setCurrentTabHeight(index, nativeEvent.layout.height)}
        style={styles.rows}
      >
        {feed.list.map((row, place) =>
          topic && place === TOPIC_ROW ? (
            <View key="topic" style={styles.topic}>
              <SpecialTopics data={topic} pageInfo={FIND} onCallBack={() => countReader(topic)} />
            </View>
          ) : (
            <ArticleFeedRow
              key={keys[place]}
              data={row}
              type={feed.type}
              index={place}
              kind={kind}
              onPress={open}
            />
          ),
        )}
        {isFailed ? (
          <LoadingError onRefresh={loader.retry} />
        ) : (
          <ListFoot list={loader.rows} isInPage isIdle={!isLoading} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { width: WIDTH, minHeight: LEAST_HEIGHT, backgroundColor: colors.page },
  // The pinned bar lies over the first 13 points.
  rows: { paddingTop: 22 },
  topic: { marginTop: CARD_GAP },
});

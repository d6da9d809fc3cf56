/*
 * Shows a paged list of articles or lectures for the subject in the route's params, and opens a
 * tapped one. A page that comes also brings the names from which the line under the header and the
 * share option are made. In a lecture list the scroll offset picks the one video that plays;
 * articles take no part in this. The opening of the screen and a tap on an item are recorded with
 * the same page fields.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { NewCardArticle } from '#/cards';
import { PD_20 } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { LectureVideoItem } from './LectureVideoItem';
import {
  askForPage,
  type ListedArticle,
  type ListedLecture,
  type ListParams,
  type Names,
  readListPage,
  shareOptionOf,
  subjectOf,
  titleOf,
} from './listSubject';
import { LECTURE_HEIGHT, playingIndexAt } from './playingIndexAt';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    articlelist: ListParams;
  }
}

/**
 * Lets the list place a row without measuring it, row 3 at three heights. It holds as long as each
 * lecture is LECTURE_HEIGHT high and nothing stands above or between them; articles are measured
 * instead.
 */
const lectureLayout = (_: unknown, index: number) => ({
  index,
  length: LECTURE_HEIGHT,
  offset: LECTURE_HEIGHT * index,
});

/** The articles or the lectures of a university, a programme or a country. */
export function ArticleList({ route: { params } }: ScreenProps<'articlelist'>) {
  const { school_id, major_id, country_id, infotype, pageId } = params;
  const title = titleOf(params);
  const pageFields = {
    f_related_id: school_id,
    f_university: school_id,
    f_country: country_id,
    f_major: major_id,
    module_name: title,
  };
  // Reads the current page fields without being a dependency, so the effect runs on mount and not
  // again when they change.
  const recordOpening = useEffectEvent(() =>
    postClick(EventTypes.PageEvent, PageNames.ArticleList, pageFields),
  );
  // void keeps the call's result from being returned to React as a clean-up function.
  useEffect(() => void recordOpening(), []);

  const [names, setNames] = useState<Names>({});
  // A refusal is told here by its message, and the answer still goes on to the list.
  const load = async (page: number) => {
    const answer = await askForPage(params, page);
    if (answer.code !== 0) toast.text(answer.message);
    return answer;
  };
  const list = usePagedList(params, load, {
    read: readListPage,
    quiet: true,
    onAnswer: (page) => setNames(page),
  });

  // infotype may come as a number or as text; String makes 1 and '1' the same.
  const isLectures = String(infotype) === '1';
  const isFocused = useIsFocused();
  // It starts at the first lecture. Setting the same index again on a scroll event draws nothing
  // new.
  const [playing, setPlaying] = useState(0);
  const [muted, setMuted] = useState(true);

  // The record isn't awaited, so a slow one doesn't hold up the article.
  const open = (related_id: Id) => {
    const { ButtonEvent } = EventTypes;
    void postClick(ButtonEvent, PageNames.ArticleList, pageFields, ClickTypes.ArticleDetail, {
      related_id,
    });
    newRouteTo(addressTo('article', { id: related_id }));
  };

  const header = (
    <HeaderV2
      left
      title={title}
      // Without the names it would share half a title.
      shareOption={list.status === 'success' ? shareOptionOf(params, names) : undefined}
      pageInfo={{ page: pageId, ...pageFields }}
    />
  );
  return (
    <Page header={header} status={list.status} onRefresh={() => void list.reload()}>
      <Text numberOfLines={1} style={styles.subject}>
        {subjectOf(names)}
      </Text>
      <PagedList
        list={list}
        keyOf={({ article_id }) => article_id}
        renderItem={({ item, index }) =>
          isLectures ? (
            <LectureVideoItem
              data={item as ListedLecture}
              paused={!isFocused || index !== playing}
              muted={muted}
              toggleMuted={() => setMuted(!muted)}
              onPress={() => open(item.article_id)}
            />
          ) : (
            <NewCardArticle data={item as ListedArticle} onPress={() => open(item.article_id)} />
          )
        }
        empty={null}
        getItemLayout={isLectures ? lectureLayout : undefined}
        onScroll={({ nativeEvent }) =>
          isLectures && setPlaying(playingIndexAt(nativeEvent.contentOffset.y))
        }
        scrollEventThrottle={16}
        onEndReachedThreshold={0.5}
        initialNumToRender={6}
        maxToRenderPerBatch={6}
        windowSize={5}
        contentContainerStyle={styles.list}
      />
      <BottomSafeSpacer />
    </Page>
  );
}

const styles = StyleSheet.create({
  subject: {
    flexShrink: 0,
    paddingHorizontal: PD_20,
    paddingVertical: 10,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.faint,
  },
  list: { paddingHorizontal: PD_20 },
});

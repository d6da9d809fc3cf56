/*
 * Pages through the answers to the question named by the route and draws each with `MyRecordItem`.
 * A row gets its own editor, playback log and advice callback, while a single advice layer serves
 * them all, opened with the chosen answer as its value. The sheet at the end reads the grading
 * from that layer.
 */
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import type { ScreenProps } from '#/navigation/screenProps';
import { useLayer } from '#/ui/layers/useLayer';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { useVisit } from '#/ui/page/useVisit';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { useSoundEndsWithScreen } from '../audio/useSoundEndsWithScreen';
import { logClick, logPlayback } from '../clickLog';
import { IeltsPage } from '../page/IeltsPage';
import { editorOf, idOf, wholeStatus } from '../page/rows';
import { tints } from '../page/tints';
import type { Grading, YasiAnswer } from '../records';
import { MyRecordItem } from './MyRecordItem';
import { ScoreAdviceModal } from './ScoreAdviceModal';

/** `id` is the question's, `title` the name of its talk. */
type Params = { id?: string; title?: string; question?: string };

/**
 * Merges this route into the shared `RouteParams` interface, which ties the name `yasimyrecord` to
 * its parameters for `ScreenProps`.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    yasimyrecord: Params;
  }
}

/** All of the student's answers to one question. */
export function YasiMyRecord({ route: { params } }: ScreenProps<'yasimyrecord'>) {
  const { id: topic_id, title, question } = params;
  useVisit(PageNames.YasiMyRecord);
  useSoundEndsWithScreen();
  const advice = useLayer<Grading>();
  // `||` turns an empty id into null as well, which agrees with the checks on `topic_id` below.
  const list = usePagedList<YasiAnswer>(
    topic_id || null,
    (page) => api.answerList({ page, count: 10, topic_id, source: 1 }),
    { quiet: true },
  );

  // Without an id the page is put straight into its error state and gets no refresh handler, since
  // a new request would still have no question to ask for.
  return (
    <IeltsPage
      title={title}
      pageInfo={{ page: PageNames.YasiMyRecord }}
      status={topic_id ? wholeStatus(list) : 'error'}
      onRefresh={topic_id ? list.reload : undefined}
    >
      <PagedList
        list={list}
        keyOf={idOf}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={question ? <Text style={styles.question}>{question}</Text> : undefined}
        empty={null}
        foot={null}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => {
          // The talk comes from the answer, the question from the route; both logs below share the
          // pair.
          const ids = { talk_id: item.talk_id, topic_id };
          return (
            <MyRecordItem
              data={item}
              edit={editorOf(list, item.id)}
              playerLog={() => logPlayback(ids, item)}
              onPressSuggest={() => {
                // Runs by way of `markSeen` in `MyRecordItem`. An answer can be opened as it is,
                // because it carries the grading fields itself.
                logClick('my_topic_detail', 'suggestions', ids);
                advice.open(item);
              }}
            />
          );
        }}
      />
      <ScoreAdviceModal layer={advice} />
    </IeltsPage>
  );
}

const styles = createAdaptiveStyleSheet({
  question: {
    margin: 14,
    padding: 12,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#B5C6FF',
    borderRadius: 8,
    fontSize: 15,
    lineHeight: 22,
    color: colors.title,
    backgroundColor: tints.pale,
  },
  list: { paddingBottom: 50 },
});

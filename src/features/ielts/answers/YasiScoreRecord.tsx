/*
 * Joins two requests on one screen: totals for the header and a paged list of scored answers. The
 * totals set the page's status unless the list has failed, and their first outcome decides whether
 * the group invitation may open by itself. A like in a row reloads the totals alone, while a
 * refresh reloads both. Rows share one advice layer, opened with the chosen record.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { useLayer } from '#/ui/layers/useLayer';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { useAnswer } from '#/ui/page/useAnswer';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { useSoundEndsWithScreen } from '../audio/useSoundEndsWithScreen';
import { logPlayback } from '../clickLog';
import { Art } from '../page/Art';
import { FloatingFace } from '../page/FloatingFace';
import { IeltsPage } from '../page/IeltsPage';
import { editorOf, idOf } from '../page/rows';
import { tints } from '../page/tints';
import { useFirstTime } from '../page/useFirstTime';
import type { Grading, Numeric, ScoreRecord } from '../records';
import { RecordItem } from './RecordItem';
import { ScoreAdviceModal } from './ScoreAdviceModal';
import { YasiGroupModal } from './YasiGroupModal';

/**
 * The one source for the header's figures and for the keys of `Statistics`: a pair added here
 * extends both.
 */
const FIGURES = [
  ['talk_count', '话题数'],
  ['topic_count', '录音数'],
  ['like_count', '点赞数'],
] as const;

/**
 * Takes the first item of each pair as a field name, so `like_count`, for one, may be a
 * number-like value, null or absent.
 */
type Statistics = { [Name in (typeof FIGURES)[number][0]]?: Numeric | null };

/**
 * Depends on no props or state, so it is built once and shared by all renders. `locations` needs
 * one entry for each colour: with four entries and two colours written here, `tints.sweep` has to
 * bring exactly two.
 */
const GROUND = (
  <LinearGradient
    colors={[...tints.sweep, '#DCDDFB', tints.pale]}
    locations={[0, 0.3, 0.6, 1]}
    start={[0, 0]}
    end={[0.3, 1]}
    style={StyleSheet.absoluteFill}
  />
);

/** The student's scored answers to all questions. */
export function YasiScoreRecord() {
  useVisit(PageNames.YasiScoreRecord);
  useSoundEndsWithScreen();
  const statistics = useAnswer('mine', () => api.scoreStatistics<Statistics>(), {
    // That of a student who has recorded nothing.
    mayBeEmpty: true,
    keepsShown: true,
  });
  const list = usePagedList<ScoreRecord>('all', (page) => api.scoreRecords({ page, count: 4 }), {
    quiet: true,
  });
  const advice = useLayer<Grading>();
  const group = useLayer();

  // Undefined until the totals have first left the loading state, then fixed for as long as the
  // screen is mounted, so a later reload does not change it.
  const [hadRecordings, setHadRecordings] = useState<boolean>();
  // Setting state during render is allowed only under such a condition; without the check for
  // undefined it would loop. Absent totals give `Number(undefined)`, which is NaN and not above 0,
  // so the result is false. A count of '3' gives true.
  if (hadRecordings === undefined && statistics.status !== 'loading') {
    setHadRecordings(Number(statistics.data?.topic_count) > 0);
  }
  // The strict comparison makes the undecided state count as false.
  useFirstTime('yasinum', hadRecordings === true, group.open);

  // A flag of the screen's own, because a refresh spans two requests.
  const [isReloading, setReloading] = useState(false);
  // The list is asked only after the totals have finished, and the flag is cleared after both.
  const reload = async () => {
    setReloading(true);
    await statistics.reload();
    await list.reload();
    setReloading(false);
  };

  // A list that is still loading does not hold back the page, since only its error is looked at.
  // The group button waits for the first rows, but the modal stands outside that condition so that
  // `useFirstTime` can open it without them. Spreading `list` and then replacing `isReloading` and
  // `reload` makes a pull on the list refresh the totals too.
  return (
    <IeltsPage
      title="评分记录"
      ground={GROUND}
      isDark
      status={list.status === 'error' ? 'error' : statistics.status}
      onRefresh={reload}
      footer={
        <>
          {list.items.length > 0 && (
            <Touchable onPress={() => group.open()} style={styles.group}>
              <FloatingFace picture="small-icon3.png" name="交流群" />
            </Touchable>
          )}
          <YasiGroupModal layer={group} />
        </>
      }
    >
      <PagedList
        list={{ ...list, isReloading, reload }}
        keyOf={idOf}
        canPull
        onEndReachedThreshold={0.5}
        ListHeaderComponent={<Figures statistics={statistics.data} />}
        empty={null}
        foot={null}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <RecordItem
            data={item}
            edit={editorOf(list, item.id)}
            playerLog={() => logPlayback(item, item)}
            onPressLike={statistics.reload}
            onPressSuggest={() => advice.open(item)}
          />
        )}
      />
      <ScoreAdviceModal layer={advice} />
    </IeltsPage>
  );
}

/**
 * Without statistics the optional chaining leaves the numbers blank, while the names below them
 * still show.
 */
const Figures = ({ statistics }: { statistics?: Statistics | null }) => (
  <View style={styles.top}>
    <Art name="six-bg.png" size={293} style={styles.ornament} />
    <Art name="score-record-title.png" style={styles.title} />
    <Text style={styles.small}>Score record</Text>
    <View style={styles.figures}>
      {FIGURES.map(([key, name]) => (
        <View key={key}>
          <Text style={styles.figure}>{statistics?.[key]}</Text>
          <Text style={styles.small}>{name}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The ornament reaches beyond the header through its negative offsets, and `overflow: 'hidden'` on
 * `top` cuts it off there.
 */
const styles = createAdaptiveStyleSheet({
  top: { paddingHorizontal: 26, paddingTop: 12, paddingBottom: 20, overflow: 'hidden' },
  ornament: { position: 'absolute', top: -62, right: -70 },
  title: { width: 144, height: 38 },
  small: { fontSize: 12, lineHeight: 17, color: '#FFFFFFD9' },
  figures: { flexDirection: 'row', gap: 32, marginTop: 16 },
  figure: { fontSize: 24, lineHeight: 30, fontWeight: '700', color: colors.white },
  group: { position: 'absolute', right: 10, bottom: 250 },
  list: { paddingBottom: 50 },
});

/*
 * Shows one question of a talk with the answers of others below it and a bar to step and record. A
 * `Practice` object holds the state: the components observe it, call its methods, and draw again
 * when it changes. It loads when the screen gains focus, and is told to leave when the component
 * goes. `Talk` gives the answers to the paged list and `BottomBar` drives stepping and the
 * recorder, both on the same object.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import type { ScreenProps } from '#/navigation/screenProps';
import { PagedList } from '#/ui/lists/PagedList';
import { LoadMoreFooter } from '#/ui/loading/LoadMoreFooter';
import { useIndicator } from '#/ui/loading/useIndicator';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useVisit } from '#/ui/page/useVisit';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AllRecordItem } from '../answers/AllRecordItem';
import { RecorderModal } from '../audio/RecorderModal';
import { useSoundEndsWithScreen } from '../audio/useSoundEndsWithScreen';
import { logClick, logPlayback } from '../clickLog';
import { Art, Backdrop } from '../page/Art';
import { IeltsPage } from '../page/IeltsPage';
import { MicrophoneDisc } from '../page/MicrophoneDisc';
import { editorOf, FOOTER_TEXTS, idOf } from '../page/rows';
import { tints } from '../page/tints';
import { Practice } from './Practice';
import { PracticeTop } from './PracticeTop';

/** `id` is the talk's. */
type Params = { id?: string; barTitle?: string; topic_no?: string; topic_count?: string };

/**
 * Adds this route to the shared table of parameters, which is what lets
 * `ScreenProps<'yasidetail'>` know them. It concerns types alone and leaves nothing at run time.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    yasidetail: Params;
  }
}

/** The questions of one talk: to hear, to answer, and to compare with what others said. */
export const YasiDetail = ({ route: { params } }: ScreenProps<'yasidetail'>) => (
  <Talk key={params.topic_no} {...params} />
);

/**
 * Its parent gives it `topic_no` as key. A route with another number therefore mounts a new `Talk`
 * with a new `Practice`, where a plain change of props would keep the old one.
 */
const Talk = observer(function Talk({ id, barTitle, topic_no }: Params) {
  // The initialiser runs once per mount, so later renders keep the same object and with it the
  // recorder and the loaded answers.
  const [practice] = useState(() => new Practice(id, topic_no));
  // Read during render, so that the observer tracks them. `load` is taken off the object and
  // called without it, so it must not depend on its `this`.
  const { status, waitsFor, number, answers, load } = practice;
  const { talk } = practice.detail;
  useVisit(PageNames.YasiDetail, { f_related_id: id });
  useSoundEndsWithScreen();
  // The indicator shows as long as `waitsFor` names something, and null means that nothing is
  // awaited.
  useIndicator(waitsFor !== null, '正在加载');
  useFocusEffect(
    useCallback(() => {
      // Runs at every return to the screen, so answers given elsewhere show up. After a failure it
      // does not load by itself; the page's `onRefresh` is the way to try again.
      if (practice.status !== 'error') void practice.load();
      // Returned as the cleanup, so it runs when the screen loses focus, not just when it is
      // unmounted.
      return practice.recorder.cancelStart;
    }, [practice]),
  );
  // The effect returns `leave` without calling it. It runs at unmount, whereas the focus effect
  // above also cleans up when another screen covers this one.
  useEffect(() => practice.leave, [practice]);

  const list = useRef<FlatList>(null);
  useEffect(() => {
    // Once a wait is over the list goes back to the top, where the question stands. The list may
    // not be mounted at that moment, hence the optional call.
    if (waitsFor === null) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [waitsFor]);

  return (
    <IeltsPage
      title={barTitle}
      pageInfo={{ page: PageNames.YasiDetail, f_related_id: talk?.id ?? 0 }}
      share={{
        path: `/subpages/yasi/detail?id=${talk?.id ?? 0}&topic_count=${talk?.topic_count ?? 7}&barTitle=${talk?.talk_name ?? ''}&topic_no=${number}`,
        onPress: () => logClick('topic_detail', 'share'),
      }}
      status={status}
      onRefresh={load}
      footer={<BottomBar practice={practice} />}
    >
      <PagedList
        ref={list}
        list={{
          ...answers.snapshot(),
          more: answers.more,
          isReloading: waitsFor === 'pull',
          // 'pull' is passed as the reason and compared with `waitsFor` above, so the list shows
          // its own reloading sign for a pull and not for other loads. A like loads the question
          // again if the liked answer is the user's own.
          reload: () => load('pull'),
        }}
        keyOf={idOf}
        canPull
        failureTop={16}
        contentContainerStyle={styles.list}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={<PracticeTop practice={practice} title={barTitle} />}
        renderItem={({ item }) => (
          <View style={styles.box}>
            <AllRecordItem
              data={item}
              edit={editorOf(answers, item.id)}
              playerLog={() => logPlayback(practice.ids, item)}
              onPressLike={() =>
                Number(item.guest_id) === stores.userStore.info?.id_guest && void load()
              }
            />
          </View>
        )}
        loading={
          <View style={[styles.box, styles.end]}>
            <LoadMoreFooter {...FOOTER_TEXTS} />
          </View>
        }
        empty={
          <View style={[styles.box, styles.end, styles.empty]}>
            <Art name="all-answer-kong.png" style={styles.seedling} />
            <Text style={styles.emptyText}>
              {'哇塞！你发现了一片空地\n快点来种下第一颗种子吧\n^o^'}
            </Text>
          </View>
        }
        foot={{ ...FOOTER_TEXTS, style: [styles.box, styles.end] }}
      />
    </IeltsPage>
  );
});

/**
 * An observer of its own, because it is handed over as the footer and reads the practice itself.
 */
const BottomBar = observer(function BottomBar({ practice }: { practice: Practice }) {
  // At the first and the last question the step is greyed, but stays pressable: the colour is the
  // one thing that changes here, and the press still reaches `preTopic` or `nextTopic`.
  const { number, counts } = practice;
  return (
    <>
      <View style={styles.bar}>
        <Backdrop name="assets/yasi_detail_bottom.png?t=222" />
        <Touchable onPress={() => practice.preTopic()} style={styles.step}>
          <Text style={[styles.stepName, number === 1 && styles.off]}>上一题</Text>
        </Touchable>
        <Touchable aria-label="录音" activeOpacity={0.8} onPress={() => practice.recordSound()}>
          <MicrophoneDisc />
        </Touchable>
        <Touchable onPress={() => practice.nextTopic()} style={styles.step}>
          <Text style={[styles.stepName, number === counts.length && styles.off]}>下一题</Text>
        </Touchable>
      </View>
      <BottomSafeSpacer />
      <RecorderModal recorder={practice.recorder} />
    </>
  );
});

/**
 * The negative top margin of `bar` draws it 20 over the list, and `box-none` lets touches beside
 * its buttons through to the list there. `end` rounds the lower corners of whichever piece closes
 * the white box.
 */
const styles = createAdaptiveStyleSheet({
  list: { paddingBottom: 32 },
  box: { marginHorizontal: 14, paddingHorizontal: 12, backgroundColor: colors.white },
  end: {
    paddingBottom: 6,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  empty: { alignItems: 'center', paddingBottom: 20 },
  seedling: { width: 160, height: 120 },
  emptyText: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: colors.faint },
  /** Its picture begins with a bulge around the button, beside which the list shows through. */
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 80,
    marginTop: -20,
    pointerEvents: 'box-none',
  },
  step: { flex: 1, alignSelf: 'flex-end' },
  stepName: {
    fontSize: 15,
    lineHeight: 60,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.title,
  },
  off: { color: tints.off },
});

import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ClickTypes } from '#/api/analytics';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, PD_14 } from '#/core/device/layout';
import { FilterBar } from '#/filters/host/FilterBar';
import { FilterPanel } from '#/filters/host/FilterPanel';
import { panelFor } from '#/filters/host/panelFor';
import type { ListFilterQuery, PanelMemory } from '#/filters/types';
import { useBackPress } from '#/ui/layers/useBackPress';
import { paintHints } from '#/ui/paintHints';
import { StickyHeader } from '#/ui/scroll/StickyHeader';
import { colors } from '#/ui/theme';
import { KINDS, kindOf, type ListKind } from '../store/listKinds';
import { wordFor } from '../store/listRequest';
import type { SearchResultStore } from '../store/SearchResultStore';
import { ExactSchoolCard } from './ExactSchoolCard';
import { GuessThink } from './GuessThink';
import { ListSection } from './ListSection';
import { BAND, blockPlan, SECTION_BAR, TITLE } from './pageLayout';
import { SectionBar } from './SectionBar';
import { SectionHead } from './SectionHead';
import { TopicSection } from './TopicSection';
import type { ResultActions } from './useResultActions';
import { useSectionScroll } from './useSectionScroll';

type OpenFilter = { kind: ListKind; tab: number };

export type SectionPageHandle = { closeFilter: () => void };

type Props = { ref: Ref<SectionPageHandle>; store: SearchResultStore; actions: ResultActions };

const BELOW_HEADER = HEIGHT - HEIGHT_STATUSBAR - HEIGHT_NAVBAR;
const FROM_GUESS = 3;
/** Who still stands at the top sees what joins there. */
const STILL = { minIndexForVisible: 0, autoscrollToTopThreshold: 0 };

/** The sections of one search under their bar, and the panel of the filter that is open. */
export const SectionPage = observer(function SectionPage({ ref, store, actions }: Props) {
  const { found, guesses, queries } = store;
  const { headlist, isPartial, univ_info, sections } = found;
  const types = headlist.map(({ type }) => type);
  const { guessesAfter, stretched } = blockPlan(types, guesses.length > 0);
  const scroll = useSectionScroll(types, univ_info && KINDS.univ.type);
  const [previous] = useState<PanelMemory>({});

  const [filter, setFilter] = useState<OpenFilter | null>(null);
  const close = () => {
    setFilter(null);
    return true;
  };
  useBackPress(filter && close);
  useImperativeHandle(ref, () => ({ closeFilter: () => setFilter(null) }), []);

  const navigation = useNavigation();
  const isOpen = filter !== null;
  useLayoutEffect(() => {
    if (!isOpen) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation, isOpen]);

  const record = ({ kind, tab }: OpenFilter) =>
    actions.post({
      button_id: ClickTypes.Filter,
      module_name: `${KINDS[kind].word}-${panelFor(kind, tab)?.title}`,
    });

  const pressTitle = (tapped: OpenFilter) => {
    if (filter) return setFilter(filter.tab === tapped.tab ? null : tapped);
    scroll.pinBar(KINDS[tapped.kind].type);
    setFilter(tapped);
    record(tapped);
  };

  const confirm = (open: OpenFilter, query: ListFilterQuery) => {
    close();
    scroll.scrollToSection(KINDS[open.kind].type, true);
    record(open);
    store.confirm(open.kind, query);
  };

  /** While its rows load, the last section keeps the room that its bar needs to stay at the top. */
  const heightOf = (type: number) => {
    const kind = kindOf(type);
    const isWaiting = kind !== undefined && sections[kind].status === 'loading';
    return BELOW_HEADER - (kind === 'info' ? SECTION_BAR : 0) + (isWaiting ? BAND + TITLE : 0);
  };

  const barOf = (kind: ListKind) => (
    <FilterBar
      kind={kind}
      query={queries[kind]}
      show={filter?.kind === kind}
      currentTab={filter?.tab ?? 0}
      onPress={(_, tab) => pressTitle({ kind, tab })}
      style={styles.filterBar}
    />
  );

  const blockOf = (type: number) => {
    const kind = kindOf(type);
    if (!kind) return <TopicSection store={store} />;
    if (kind === 'univ' && univ_info) return <ExactSchoolCard {...univ_info} actions={actions} />;
    return (
      <>
        <SectionHead title={KINDS[kind].word} keyword={store.keyword} />
        <StickyHeader {...scroll.sticky(type)} style={[styles.sticky, paintHints.noAnchor]}>
          {barOf(kind)}
        </StickyHeader>
        <ListSection kind={kind} store={store} actions={actions} />
      </>
    );
  };

  return (
    <>
      <SectionBar
        headlist={headlist}
        isPartial={isPartial}
        active={scroll.active}
        onPress={(type) => {
          close();
          scroll.scrollToSection(type);
        }}
      />
      <View style={styles.body}>
        <Animated.ScrollView
          {...scroll.scroller}
          aria-hidden={isOpen}
          keyboardDismissMode="on-drag"
          // A late section may join above what is being read.
          maintainVisibleContentPosition={STILL}
        >
          {types.map((type) => (
            <View
              key={type}
              {...scroll.place(type)}
              style={type === stretched && { minHeight: heightOf(type) }}
            >
              {blockOf(type)}
              {type === guessesAfter && (
                <GuessThink
                  headList={headlist}
                  data={guesses}
                  onPress={(guess) =>
                    actions.handleChooseRecommend(
                      { ...guess, keyword: guess.name ?? '', search_type: 1 },
                      FROM_GUESS,
                    )
                  }
                />
              )}
            </View>
          ))}
        </Animated.ScrollView>
        {filter && (
          <View style={StyleSheet.absoluteFill}>
            <Pressable
              role="button"
              aria-label="关闭筛选"
              onPress={close}
              style={styles.backdrop}
            />
            <View style={styles.popup}>
              {barOf(filter.kind)}
              <FilterPanel
                {...filter}
                query={queries[filter.kind]}
                count={sections[filter.kind].list.length > 0 ? sections[filter.kind].total : 0}
                countFields={{ search_word: wordFor(filter.kind, store) }}
                previous={previous}
                onConfirm={(query) => confirm(filter, query)}
              />
            </View>
          </View>
        )}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  sticky: { zIndex: 1 },
  filterBar: { height: 32, paddingHorizontal: PD_14 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.veil },
  popup: { backgroundColor: colors.white },
});

/*
 * Joins the search bar, the history, the hot lists and the suggestions into one screen. The typed
 * text drives the suggestions, which cover the rest while there are any. Taps on chips, hot words
 * and suggestions go through searchStarts, while the search key and button go through
 * onSearchLogic. History lives in storage, and the state here is a copy for display.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames, usePostAnalysisData, usePostSearchData } from '#/api/analytics';
import { useAppStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { useWhileHere } from '#/ui/detail/useWhileHere';
import type { Question } from '#/ui/dialogs/ModalAlert';
import { useLayer } from '#/ui/layers/useLayer';
import { useLookup } from '#/ui/lists/useLookup';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { hidesKeyboard } from '#/ui/page/hidesKeyboard';
import { useGoBack } from '#/ui/page/useGoBack';
import { useVisit } from '#/ui/page/useVisit';
import { ClearHistoryDialog } from '#/ui/search/ClearHistoryDialog';
import { onSearchLogic } from '#/ui/search/onSearchLogic';
import { HOT_HISTORY, type SearchHistoryEntry, searchHistory } from '#/ui/search/searchHistory';
import { colors } from '#/ui/theme';
import { useLasting } from '#/ui/useLasting';
import { askSuggestions } from './askSuggestions';
import { HistoryChips } from './HistoryChips';
import { HotListCards } from './HotListCards';
import { NewSearchBar } from './NewSearchBar';
import { SearchRecommend } from './SearchRecommend';
import { FROM_HISTORY, searchStarts } from './searchStarts';

/** The screen slides in with its bar alone; the keyboard and the rest follow. */
const FIRST_FRAME = 10;
/**
 * Bounds the wait for getSearchInfo before a search goes ahead.
 */
const LONGEST_WAIT = 1_000;

/** Where a search begins. */
export const SearchV2 = observer(function SearchV2() {
  const appStore = useAppStore();
  const goBack = useGoBack();
  const { postAnalyticsData: post } = usePostAnalysisData(PageNames.SearchV2);
  const { postSearchData } = usePostSearchData();
  useVisit(post);

  const [isReady, setReady] = useState(false);
  // The effect returns what clock.after gives it, so that leaving before the first frame can
  // cancel the timer.
  useEffect(() => clock.after(FIRST_FRAME, () => setReady(true)), []);

  const [text, setText] = useState('');
  const suggestions = useLookup(text, askSuggestions);

  const [history, showHistory] = useState<SearchHistoryEntry[]>([]);
  // Reads the history again whenever the screen gains focus, so searches made from other screens
  // show up. The empty dependency list keeps the callback the same; a new one at each render would
  // make useFocusEffect run again each time.
  useFocusEffect(useCallback(() => void searchHistory.read(HOT_HISTORY).then(showHistory), []));
  const clearing = useLayer<Question>();
  // Empties both the storage and the copy on display, which wouldn't change by itself until the
  // next focus.
  const clearHistory = () => {
    void searchHistory.clear(HOT_HISTORY);
    showHistory([]);
  };

  const starts = searchStarts({ post, postSearchData, showHistory, setText });
  // HotListCards is memoised by observer, and a new function at each render would draw all its
  // cards again with every letter typed.
  const openHotItem = useLasting(starts.openHotItem);
  // A search has two stages: the first refreshes the search info, the second runs the search. With
  // empty text the first yields the empty string without asking the store.
  const whileHere = useWhileHere();
  // The hidden keywords should be those of today. On a slow network those that the app has will do.
  const searchPress = () =>
    void whileHere(
      async () => text && clock.within(LONGEST_WAIT, appStore.getSearchInfo(), undefined),
      () => onSearchLogic(appStore, text, starts.addHistory, postSearchData),
    );

  const bar = { placeholder: appStore.placeHoldRes.inframe.keyword ?? '', leftClick: goBack };
  // The waiting bar has a key of its own, so React mounts a fresh bar once the screen is ready.
  // Were the same one reused, its input would already be mounted and autoFocus would come too late
  // to raise the keyboard.
  if (!isReady) {
    return (
      <View style={styles.page}>
        <NewSearchBar key="waiting" {...bar} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <NewSearchBar {...bar} autoFocus value={text} onChange={setText} searchPress={searchPress} />
      <ScrollView {...hidesKeyboard} aria-hidden={suggestions.length > 0}>
        <HistoryChips
          history={history}
          onPress={(entry) => starts.openEntry(entry, FROM_HISTORY)}
          onClear={() => clearing.open({ onConfirm: clearHistory })}
        />
        <HotListCards onPress={openHotItem} />
      </ScrollView>
      <SearchRecommend suggestions={suggestions} keyword={text} onPress={starts.openEntry} />
      <ClearHistoryDialog layer={clearing} />
      <BottomSafeSpacer />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });

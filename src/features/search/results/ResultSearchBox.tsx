import { observer } from 'mobx-react-lite';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useAppStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { useBackPress } from '#/ui/layers/useBackPress';
import { useGoBack } from '#/ui/page/useGoBack';
import { onSearchLogic } from '#/ui/search/onSearchLogic';
import type { SearchHistoryEntry } from '#/ui/search/searchHistory';
import { askSuggestions, type Suggestion } from '../page/askSuggestions';
import { NewSearchBar } from '../page/NewSearchBar';
import { SearchRecommend } from '../page/SearchRecommend';
import type { ResultActions } from './useResultActions';

const TYPING_PAUSE = 600;
/** Time for what `onSuggesting` takes away. */
const SHOW_DELAY = 50;

type Props = { actions: ResultActions; onSuggesting: () => void };

/** The box over the results, from which the student searches again. It suggests only while it has the focus. */
export const ResultSearchBox = observer(function ResultSearchBox({ actions, onSuggesting }: Props) {
  const { search, handleChooseRecommend, postSearchData } = actions;
  const appStore = useAppStore();
  const goBack = useGoBack();
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [text, setText] = useState(search.keyword);
  const [suggestions, setSuggestions] = useState<Suggestion[]>([]);
  /** Ends the wait or the question that is under way. */
  const cancel = useRef(() => {});

  async function handleOnFocus(word: string) {
    cancel.current();
    if (!word) return setSuggestions([]);
    let isNewest = true;
    cancel.current = () => {
      isNewest = false;
    };
    const found = await askSuggestions(word);
    if (!isNewest || !found) return;
    onSuggesting();
    cancel.current = clock.after(SHOW_DELAY, () => setSuggestions(found));
  }

  const onChange = (typed: string) => {
    setText(typed);
    cancel.current();
    cancel.current = clock.after(TYPING_PAUSE, () => {
      if (!typed || input.current?.isFocused()) void handleOnFocus(typed);
    });
  };

  const restore = () => {
    cancel.current();
    input.current?.blur();
    setSuggestions([]);
    setText(search.keyword);
    return true;
  };
  const showSearch = useEffectEvent(restore);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new search counts, also one for the same word
  useEffect(() => {
    showSearch();
    return () => cancel.current();
  }, [search]);

  const isCovering = suggestions.length > 0;
  useBackPress(isCovering ? restore : null);

  const searchPress = () => {
    if (text === search.keyword) return restore();
    const searchHere = (entry: SearchHistoryEntry) => handleChooseRecommend(entry, 1, null);
    onSearchLogic(appStore, text, searchHere, postSearchData, true);
  };

  return (
    <>
      <NewSearchBar
        inputRef={input}
        value={text}
        placeholder={appStore.placeHoldRes.inframe.keyword ?? undefined}
        onChange={onChange}
        onFocus={() => void handleOnFocus(text)}
        searchPress={searchPress}
        leftClick={isCovering ? restore : goBack}
      />
      <SearchRecommend suggestions={suggestions} keyword={text} onPress={handleChooseRecommend} />
    </>
  );
});

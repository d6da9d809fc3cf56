/*
 * Takes a word or a suggested university and opens the results for it. Typed text, a suggestion
 * and an entry of the history all end in `openResult`, which fills the route's params. The first
 * two pass through `search`, which also adds them to the history.
 */
import { useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { HighLightText } from '#/cards/HighLightText';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HotSearchView } from '#/ui/search/HotSearchView';
import { KeywordPage } from '#/ui/search/KeywordPage';
import type { SearchHistoryEntry } from '#/ui/search/searchHistory';
import { useFoldingHistory } from '#/ui/search/useFoldingHistory';
import { PLACEHOLDER } from './searchTexts';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    reportsearch: { keyword?: string };
  }
}

type Suggestion = { id: Id; name: string };

/**
 * Tells failure from emptiness: a refused request gives null, while an answer without data gives
 * an empty list.
 */
async function suggest(text: string) {
  const { code, data } = await api.getReportSuggest<Suggestion[]>(text);
  return code === 0 ? (data ?? []) : null;
}

/**
 * `way` becomes the name of a param that is set to true, so the results can tell a search by word
 * from a picked university. A missing id becomes an empty string.
 */
const openResult = ({ id, keyword }: SearchHistoryEntry, way: 'search' | 'searchType') =>
  newRouteTo(addressTo('reportresult', { univ_id: id ?? '', keyword, [way]: true }));

/** Asks which university's reports the student wants. */
export function ReportSearch({ route }: ScreenProps<'reportsearch'>) {
  // The param only fills the field at the start; afterwards the text belongs to this screen.
  const [text, setText] = useState(route.params.keyword ?? '');
  // A picked entry also goes into the field, so the text matches the results that open.
  const { view, addHistory } = useFoldingHistory('ReportHistory', (entry) => {
    setText(entry.keyword);
    openResult(entry, 'search');
  });
  const search = (entry: SearchHistoryEntry, way: 'search' | 'searchType') => {
    // An empty text still opens the results but leaves no entry in the history. The saving isn't
    // awaited, so it doesn't delay the route.
    if (entry.keyword) void addHistory(entry);
    openResult(entry, way);
  };

  return (
    <KeywordPage
      text={text}
      onChangeText={setText}
      placeholder={PLACEHOLDER}
      onSubmit={() => search({ keyword: text, id: '' }, 'search')}
      lookup={suggest}
      wordsOf={({ name }) => <HighLightText text={name} keyword={text} exactCase />}
      onSuggestion={({ id, name }) => search({ keyword: name, id }, 'searchType')}
    >
      <HotSearchView {...view} hideHot />
    </KeywordPage>
  );
}

import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { HighLightText } from '#/cards/HighLightText';
import { useAppStore } from '#/core/state/useStores';
import { withoutNulls } from '#/core/values/withoutNulls';
import type { ScreenProps } from '#/navigation/screenProps';
import { HotSearchView } from '#/ui/search/HotSearchView';
import { KeywordPage } from '#/ui/search/KeywordPage';
import { HOT_HISTORY } from '#/ui/search/searchHistory';
import { useFoldingHistory } from '#/ui/search/useFoldingHistory';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { useSearchVisit } from '../useSearchVisit';
import { openResult, submitSearch, tapHotWord } from './searchActions';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    search: { keywords?: string };
  }
}

type Suggestion = { id?: Id | null; cname: string; univ_type?: number | null };

const HOME_UNIVERSITY = 2;

async function suggest(text: string) {
  const { code, data } = await api.getSearchSuggest<Suggestion[]>(text);
  return code === 0 ? (data ?? []).filter(({ cname }) => cname) : null;
}

/** The older search page, which college pages and the server's links open. */
export const LegacySearch = observer(function LegacySearch({ route }: ScreenProps<'search'>) {
  const { keywords } = route.params;
  const hints = withoutNulls(useAppStore().placeHoldRes);
  const [text, setText] = useState(String(keywords ?? ''));
  const { view, addHistory } = useFoldingHistory(HOT_HISTORY, (entry) => {
    setText(entry.keyword);
    openResult(entry);
  });
  useSearchVisit(PageNames.Search, keywords);

  const takeSuggestion = ({ cname, id, univ_type }: Suggestion) => {
    const entry = { keyword: cname, id, univ_type };
    void addHistory(entry);
    setText(cname);
    openResult(entry, id ?? undefined);
  };

  return (
    <KeywordPage
      text={text}
      onChangeText={setText}
      placeholder={hints.inframe?.keyword ?? ''}
      onSubmit={() => submitSearch(text, hints, addHistory)}
      lookup={suggest}
      wordsOf={({ cname }) => <HighLightText text={cname} keyword={text} exactCase />}
      tailOf={({ univ_type }) =>
        Number(univ_type) === HOME_UNIVERSITY && <Text style={styles.badge}>本科</Text>
      }
      onSuggestion={takeSuggestion}
    >
      <HotSearchView
        {...view}
        hotsSearch={hints.outframe}
        onHotChange={(word) => tapHotWord(word, setText)}
      />
    </KeywordPage>
  );
});

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 5,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: '#FA8C16',
  },
});

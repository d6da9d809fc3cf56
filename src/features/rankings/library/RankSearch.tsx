/*
 * Runs the search for rankings: typed text brings suggestions, and submitting it opens the result
 * screen for that keyword. Both ways of searching add to the RankHistory entries, and picking an
 * entry there puts its keyword back into the field without searching at once.
 */
import { useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { HighLightText } from '#/cards/HighLightText';
import { toast } from '#/core/toast/toast';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HotSearchView } from '#/ui/search/HotSearchView';
import { KeywordPage } from '#/ui/search/KeywordPage';
import { useFoldingHistory } from '#/ui/search/useFoldingHistory';
import { colors } from '#/ui/theme';

/**
 * Merges this screen's parameters into the shared RouteParams, which is what types route.params
 * below.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    ranksearch: { keyword?: string };
  }
}

type RankSuggestion = { id?: Id | null; title: string };

/** An answer without rankings leaves the last ones. */
async function getSuggestions(keyword: string) {
  const { code, data } = await api.getRankSuggest<RankSuggestion[]>(keyword);
  return code === 0 && data?.length ? data : null;
}

/** Finds a ranking by its name. */
export function RankSearch({ route }: ScreenProps<'ranksearch'>) {
  const [keyword, setKeyword] = useState(String(route.params.keyword ?? ''));
  const { view, addHistory } = useFoldingHistory('RankHistory', (entry) =>
    setKeyword(entry.keyword),
  );

  const submit = () => {
    // An empty field stops here, so it reaches neither the history nor the result screen.
    if (!keyword) return toast.info('请先输入关键词');
    void addHistory({ keyword, id: '' });
    newRouteTo(addressTo('rank', { keyword }));
  };
  const open = ({ id, title }: RankSuggestion) => {
    // The history keeps the suggestion's full title instead of the typed part. A suggestion
    // without an id is remembered too, but opens nothing.
    void addHistory({ keyword: title, id: id ?? '' });
    if (id) newRouteTo(addressTo('rankdetail', { id }));
  };

  return (
    <KeywordPage
      placeholder="请搜索你感兴趣的排名"
      text={keyword}
      onChangeText={setKeyword}
      onSubmit={submit}
      lookup={getSuggestions}
      wordsOf={({ title }) => (
        <HighLightText text={title} keyword={keyword} highLightColor={colors.link} />
      )}
      onSuggestion={open}
    >
      <HotSearchView {...view} hideHot />
    </KeywordPage>
  );
}

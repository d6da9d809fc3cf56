import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { SearchHints, SearchWord } from '#/api/records/app';
import { config } from '#/core/settings/config';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { HotKeywordType } from '#/ui/search/HotKeywordType';
import type { SearchHistoryEntry } from '#/ui/search/searchHistory';

const linkOf = (word?: SearchWord) => (Number(word?.type) === 2 && word?.harf) || undefined;

function recordTap(word: string, related_id?: Id) {
  const fields = { f_related_id: word, module_name: word };
  const click = ClickTypes.SearchResult;
  void postClick(EventTypes.ButtonEvent, PageNames.Search, fields, click, { related_id });
}

export function openResult({ keyword, id, univ_type }: SearchHistoryEntry, related_id?: Id) {
  recordTap(keyword, related_id);
  const scope = { keyword, univ_id: id || undefined, coll_type: univ_type || undefined };
  newRouteTo(addressTo('searchresult', scope));
}

/** A link opens; any other word only goes into the box. */
export function tapHotWord(word: SearchWord, fillBox: (text: string) => void) {
  const keyword = word.keyword ?? '';
  const link = linkOf(word);
  if (link) void api.recordSearch(keyword, HotKeywordType.Placeholder);
  recordTap(keyword);
  if (link) newRouteTo(link);
  else fillBox(keyword);
}

export function submitSearch(
  text: string,
  { inframe, hideframe }: Partial<SearchHints>,
  addHistory: (entry: SearchHistoryEntry) => unknown,
) {
  if (!text) {
    const link = linkOf(inframe);
    if (!link || inframe?.keyword === '搜索') return;
    newRouteTo(link);
    void api.recordSearch(inframe?.keyword ?? '', HotKeywordType.Placeholder);
    return;
  }
  if (text.toLowerCase() === config.debugWord.toLowerCase()) {
    newRouteTo('debugpage');
    return;
  }
  const hidden = (Array.isArray(hideframe) ? hideframe : []).find((word) => word.keyword === text);
  if (hidden?.harf) {
    void api.recordSearch(text, HotKeywordType.Hidden);
    newRouteTo(hidden.harf);
    return;
  }
  const entry = { keyword: text, id: '' };
  addHistory(entry);
  openResult(entry);
}

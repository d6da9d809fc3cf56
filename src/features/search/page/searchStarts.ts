/*
 * Carries out what a tap on a suggestion, a history chip or a hot item sets off. The page passes
 * in its callbacks and gets back functions that report the tap, put the word at the front of the
 * stored history and then open a result page or a link. Reports and history writes are not
 * awaited, so opening does not wait for them.
 */
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Fields } from '#/api/types';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { HotKeywordType } from '#/ui/search/HotKeywordType';
import { HOT_HISTORY, type SearchHistoryEntry, searchHistory } from '#/ui/search/searchHistory';
import { searchResultUrl } from '#/ui/search/searchResultUrl';
import { searchTime } from '#/ui/search/searchTime';
import type { HotItem } from './hotCards';

const FROM_HOT_LIST = 2;
export const FROM_HISTORY = 4;

type Page = {
  post: PostRecord;
  postSearchData: (record: Fields) => void;
  showHistory: (history: SearchHistoryEntry[]) => void;
  setText: (text: string) => void;
};

/**
 * The address uses other names than the history: an entry { keyword: 'law', id: 7, type: 1 }
 * becomes univ_id 7 and coll_type 1.
 */
const resultsOf = ({ keyword, id, type, search_type }: SearchHistoryEntry, click_source: number) =>
  searchResultUrl({ keyword, univ_id: id, coll_type: type, search_type, click_source });

/** What a tap on the search page records, keeps in the history and opens. */
export function searchStarts({ post, postSearchData, showHistory, setText }: Page) {
  const recordClick = ({ id, keyword }: SearchHistoryEntry) =>
    post({ button_id: ClickTypes.SearchResult, related_id: id, module_name: keyword });
  const recordSearch = (search_name: string, search_source: number) =>
    postSearchData({ search_name, search_type: 1, search_source, time: searchTime() });

  function addHistory(entry: SearchHistoryEntry) {
    recordClick(entry);
    // The page gets its new history from the result of the write, so it shows the list as stored.
    void searchHistory.addToFront(HOT_HISTORY, entry).then(showHistory);
  }

  /** A suggestion, or a chip of the history. */
  function openEntry(tapped: SearchHistoryEntry, click_source: number) {
    const { keyword, isHref, href } = tapped;
    // An entry marked as a link but without an address is stored and opened as a plain word: its
    // id is emptied and the isHref mark is dropped.
    const entry = isHref && !href ? { keyword, id: '', search_type: tapped.search_type } : tapped;
    addHistory(entry);
    const origin = click_source === FROM_HISTORY ? HotKeywordType.History : HotKeywordType.Typed;
    void api.recordSearch(keyword, origin);
    if (isHref && href) {
      recordSearch(keyword, FROM_HISTORY);
      void stores.onePassStore.login(href);
    } else {
      setText(keyword);
      newRouteTo(resultsOf(entry, click_source));
    }
  }

  function openHotItem(item: HotItem, isMain: boolean) {
    const keyword = item.name;
    // Outside the main item an address is ignored, so link is falsy and the tap falls through to
    // the result page in the last line.
    const link = isMain && item.href;
    const entry: SearchHistoryEntry = {
      ...item,
      keyword,
      ...(link ? { isHref: true } : { search_type: 1 }),
    };
    void api.recordSearch(
      keyword,
      isMain ? HotKeywordType.Placeholder : HotKeywordType.RegionalList,
    );
    if (isMain) recordSearch(keyword, FROM_HOT_LIST);
    else recordClick(entry);
    void searchHistory.addToFront(HOT_HISTORY, entry);
    void stores.onePassStore.login(link || resultsOf(entry, FROM_HOT_LIST));
  }

  return { addHistory, openEntry, openHotItem };
}

import { api } from '#/api/catalogue';
import type { SearchHints } from '#/api/records/app';
import type { Fields } from '#/api/types';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { formatDate } from '#/core/time/formatDate';
import { newRouteTo } from '#/navigation/newRouteTo';
import { HotKeywordType } from './HotKeywordType';
import type { SearchHistoryEntry } from './searchHistory';
import { searchResultUrl } from './searchResultUrl';
import { searchTime } from './searchTime';

const isDebugAccess = (text: string) =>
  config.debugWord !== '' &&
  text.trim().toLowerCase() === `${config.debugWord.toLowerCase()}@${formatDate('yyyyMMdd')}`;

const openResults = (keyword: string) =>
  newRouteTo(searchResultUrl({ keyword, search_type: 2, click_source: 1 }));

/**
 * What a search box does with its text. Without one it searches for its placeholder.
 * @param onEntry gets what belongs in the history
 * @param stay the caller shows the results of a typed word itself
 */
export function onSearchLogic(
  { placeHoldRes }: { placeHoldRes?: Partial<SearchHints> | null },
  keyword: string,
  onEntry?: (entry: SearchHistoryEntry) => void,
  postSearchData?: (record: Fields) => void,
  stay = false,
): void {
  const record = (search_name: string, search_type: number) =>
    postSearchData?.({ search_name, search_type, search_source: 1, time: searchTime() });

  if (!keyword) {
    const { keyword: placeholder, harf } = placeHoldRes?.inframe ?? {};
    if (!placeholder) return;
    void api.recordSearch(placeholder, HotKeywordType.Placeholder);
    record(placeholder, 1);
    if (harf) void stores.onePassStore.login(harf);
    else openResults(placeholder);
    return;
  }
  if (isDebugAccess(keyword)) {
    newRouteTo('debugpage');
    return;
  }

  const hiddenWords = Array.isArray(placeHoldRes?.hideframe) ? placeHoldRes.hideframe : [];
  const hidden = hiddenWords.find((word) => word.keyword === keyword);
  void api.recordSearch(keyword, hidden ? HotKeywordType.Hidden : HotKeywordType.Typed);
  if (hidden?.harf) {
    onEntry?.({ ...hidden, keyword, isHref: 1, href: hidden.harf, search_type: 2 });
    void stores.onePassStore.login(hidden.harf);
  } else {
    onEntry?.({ keyword, id: '', search_type: 2 });
    if (!stay) openResults(keyword);
  }
  if (hidden) record(keyword, 2);
}

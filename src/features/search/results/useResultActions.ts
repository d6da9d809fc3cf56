import { useRef, useState } from 'react';
import { ClickTypes, PageNames, usePostAnalysisData, usePostSearchData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { Fields } from '#/api/types';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { useConsult } from '#/ui/detail/useConsult';
import { HOT_HISTORY, type SearchHistoryEntry, searchHistory } from '#/ui/search/searchHistory';
import type { SearchResultParams } from '#/ui/search/searchResultUrl';
import { searchTime } from '#/ui/search/searchTime';
import { handOver } from '../store/handOver';
import { type BoothAdviser, KINDS, type ListKind } from '../store/listKinds';
import type { SearchResultStore } from '../store/SearchResultStore';
import type { Found } from '../store/searchAll';

const CONSULT_ENTRIES = {
  stripAvatar: {
    code: '1022',
    name: '聚合搜索有结果点开获客助手:点击顾问头像打开',
    withBooth: true,
  },
  stripButton: { code: '1023', name: '聚合搜索有结果点开获客助手', withBooth: true },
  cardAvatar: {
    code: '1024',
    name: '聚合搜索无结果点开获客助手:点击顾问头像打开',
    withBooth: true,
  },
  cardButton: { code: '1025', name: '聚合搜索无结果点开获客助手', withBooth: true },
};

const CLICK = 2;

export type ResultActions = ReturnType<typeof useResultActions>;

/** The search on show, and what taps on its results record and open. */
export function useResultActions(store: SearchResultStore, first: SearchResultParams) {
  const [search, setSearch] = useState(first);
  const { keyword } = search;
  const page = PageNames.SearchResultV2;
  const { postAnalyticsData: post } = usePostAnalysisData(page, search.univ_id ?? '');
  const { postSearchData } = usePostSearchData();
  const lastRecord = useRef<Fields>({});
  const { openClue, modal } = useConsult({
    entries: CONSULT_ENTRIES,
    page,
    postAnalyticsData: post,
    channel: '1079203',
  });

  const open = (address: string) => void stores.onePassStore.login(address);
  const recordClick = (kind: ListKind, clicked_type: 1 | 2, related_id?: Id) =>
    postSearchData({
      ...lastRecord.current,
      type: CLICK,
      time: searchTime(),
      clicked_page: KINDS[kind].type,
      clicked_type,
      ...(related_id !== undefined && { related_id }),
      count: 1,
    });

  return {
    search,
    post,
    postSearchData,
    modal,

    recordSearchData(headlist: Found['headlist']) {
      lastRecord.current = {
        search_name: keyword,
        result_plate: headlist.map(({ type }) => type).join(','),
        search_type: 0,
        has_result: headlist.length > 0 ? 1 : 0,
        search_source: search.click_source,
      };
      postSearchData({ ...lastRecord.current, time: searchTime() });
    },

    /** A new search on this screen. `hotKeywordType` is null where the word has been reported already. */
    handleChooseRecommend(
      entry: SearchHistoryEntry,
      click_source: number,
      hotKeywordType: number | null = 0,
    ) {
      const { id, type, search_type } = entry;
      post({ button_id: ClickTypes.SearchResult, related_id: id, module_name: entry.keyword });
      if (hotKeywordType !== null) void api.recordSearch(entry.keyword, hotKeywordType);
      setSearch({
        keyword: entry.keyword,
        univ_id: id,
        coll_type: type,
        search_type,
        click_source,
      });
      void searchHistory.addToFront(HOT_HISTORY, entry);
    },

    openRow(kind: ListKind, id: Id) {
      const { click, route } = KINDS[kind];
      post({ button_id: click, related_id: id, module_name: keyword });
      recordClick(kind, 1, id);
      open(addressTo(route, { id }));
    },

    openSchoolAt(id: Id, anchor: number) {
      recordClick('univ', 1, id);
      open(addressTo('univ', { id, anchor }));
    },

    gotoListPage(kind: ListKind) {
      const { type } = KINDS[kind];
      handOver.write(kind, store.queries[kind]);
      recordClick(kind, 2);
      post({ button_id: ClickTypes.SearchList, related_id: type, module_name: keyword });
      const univ_id = search.univ_id || undefined;
      const coll_type = Number(search.coll_type) || 1;
      open(addressTo('searchlistv2', { type, keyword, univ_id, coll_type }));
    },

    consult: (entry: keyof typeof CONSULT_ENTRIES, adviser: BoothAdviser) =>
      openClue(entry, { ...adviser, position: adviser.desc }),
  };
}

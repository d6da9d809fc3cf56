import { api } from '#/api/catalogue';
import { stores } from '#/core/stores';
import { newRouteTo } from '#/navigation/newRouteTo';

const FROM_PLACEHOLDER = 1;

/** Searches for the word that stands in the empty search box, or opens the page behind it. */
export function searchPlaceholder(): void {
  const { keyword, harf } = stores.appStore.placeHoldRes.inframe;
  if (!keyword) return;
  void api.recordSearch(keyword, FROM_PLACEHOLDER);
  if (harf) void stores.onePassStore.login(harf);
  else {
    const word = encodeURIComponent(keyword);
    newRouteTo(`searchresultv2?keyword=${word}&search_type=2&click_source=1`);
  }
}

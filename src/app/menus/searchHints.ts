import { api } from '#/api/catalogue';
import type { SearchHints, SearchWord } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';
import { inThisSession } from '#/core/state/inThisSession';
import { latestOnly } from '#/core/time/latestOnly';

const PREFERRED_AFTER_LOGIN = 4;

const askLatest = latestOnly(() => api.searchHotMsgs<SearchHints | null>());

/** A different placeholder at every load keeps the search box worth a look. */
function choosePlaceholder(words: SearchWord[], preferHidden: boolean): SearchWord {
  const preferred = preferHidden
    ? words.find(({ word_type }) => Number(word_type) === PREFERRED_AFTER_LOGIN)
    : undefined;
  return preferred ?? words[Math.floor(Math.random() * words.length)] ?? {};
}

export async function getSearchInfo(store: AppStore, preferHidden: boolean): Promise<void> {
  const show = inThisSession((hints: SearchHints) => {
    const inframe = choosePlaceholder(hints.newframe ?? [], preferHidden);
    store.placeHoldRes = { ...hints, inframe };
  });
  const answer = await askLatest();
  if (answer?.code === 0 && answer.data) show(answer.data);
}

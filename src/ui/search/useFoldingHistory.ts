import { useEffect, useRef, useState } from 'react';
import type { Question } from '../dialogs/ModalAlert';
import { useLayer } from '../layers/useLayer';
import { type SearchHistoryEntry, searchHistory } from './searchHistory';

const ARROW = { keyword: 'arrow', harf: '', type: 1 };

type Shown = {
  entries: readonly SearchHistoryEntry[];
  /** The arrow follows the entries. */
  hasUp: boolean;
  /** Unfolded. */
  click: boolean;
};

const NOTHING: Shown = { entries: [], hasUp: false, click: false };

/**
 * The history under `key` for a `HotSearchView`: `<HotSearchView {...view} />`.
 * @param onEntry what a tap on a word does
 */
export function useFoldingHistory(key: string, onEntry: (entry: SearchHistoryEntry) => void) {
  const [{ entries, hasUp, click }, setShown] = useState(NOTHING);
  const fold = useRef({ isArmed: true, UPDownIndex: 0 }).current;
  const clearing = useLayer<Question>();

  useEffect(() => {
    void searchHistory.read(key).then((stored) => setShown({ ...NOTHING, entries: stored }));
  }, [key]);

  const showWithArrow = async (count?: number) => {
    const stored = await searchHistory.read(key);
    setShown({ entries: stored.slice(0, count), hasUp: stored.length > 0, click: !count });
  };

  const addHistory = async (entry: SearchHistoryEntry) => {
    const list = await searchHistory.addIfNew(key, entry);
    if (!list) return;
    setShown((before) => ({ entries: list, hasUp: before.hasUp && list.length > 0, click: true }));
  };

  const view = {
    hotsHistory: hasUp ? [...entries, ARROW] : entries,
    hasUp,
    click,
    clearing,
    /** The arrow takes the place of the second row's last chip. */
    onHotSmall(_entry: SearchHistoryEntry, index: number) {
      if (!fold.isArmed) return;
      fold.isArmed = false;
      fold.UPDownIndex = index - 1;
      void showWithArrow(fold.UPDownIndex);
    },
    onHotHisChange(entry: SearchHistoryEntry, index: number) {
      if (index < entries.length) return onEntry(entry);
      fold.isArmed = click;
      void showWithArrow(click ? fold.UPDownIndex : undefined);
    },
    deleteHistory: () =>
      clearing.open({
        onConfirm() {
          void searchHistory.clear(key);
          setShown(NOTHING);
        },
      }),
  };
  return { view, addHistory };
}

/*
 * Keeps the current tab and the set of tabs shown so far, and gives a list its key once its tab is
 * in that set. The set only grows, so a list keeps its key when its tab is left.
 */
import { useState } from 'react';
import { api } from '#/api/catalogue';
import { usePagedList } from '#/ui/lists/usePagedList';
import type { AdviserArticle, AdviserCase, Evaluation } from './tabItems';

/** The three lists of a consultant's page. Each is first asked for when its tab is first shown. */
export function useAdviserTabs(id: string) {
  const [current, setCurrent] = useState(0);
  const [shown, setShown] = useState([0]);
  const keyOf = (tab: number) => (id && shown.includes(tab) ? id : null);

  const cases = usePagedList<AdviserCase>(keyOf(0), (page) => api.getAdviserCases(id, page));
  const articles = usePagedList<AdviserArticle>(keyOf(1), (page) =>
    api.getAdviserArticles(id, page),
  );
  const evaluations = usePagedList<Evaluation>(keyOf(2), (page) =>
    api.getAdviserEvalutions(id, page),
  );
  const lists = [cases, articles, evaluations];

  return {
    current,
    cases,
    articles,
    evaluations,
    show(tab: number) {
      setCurrent(tab);
      setShown((before) => (before.includes(tab) ? before : [...before, tab]));
      // Coming back to a tab whose list failed tries again; other lists are left as they are.
      if (lists[tab]?.status === 'error') void lists[tab].reload();
    },
    // Ignored while the list is loading or has failed, so repeated calls at the end of the scroll
    // do no harm.
    more() {
      if (lists[current]?.status === 'success') void lists[current].more();
    },
  };
}

export type AdviserTabs = ReturnType<typeof useAdviserTabs>;

import { useState } from 'react';
import { api } from '#/api/catalogue';
import type { BtResearch } from '../records';
import { raisedCount } from './raisedCount';

/** The counter on a project's card, which keeps its own: key the card by the project's id. */
export function useAskCount({ id, ask_count }: BtResearch) {
  const [count, setCount] = useState(ask_count ?? 0);
  return {
    text: `当前${count}人已咨询`,
    raise: () => void api.askcount(id).then(() => setCount(raisedCount)),
  };
}

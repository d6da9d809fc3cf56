import { createContext } from 'react';
import type { PkItem } from './records';

export type Ranking = 'qs' | 'usnews' | 'times';
type RankPart = Ranking | 'qs_tag' | 'us_tag';

/** How the user of a table wants its cells. */
export type CellOptions = {
  rankOrder: readonly RankPart[];
  /** White on orange without them. */
  tagColors?: { color: string; backgroundColor: string };
  /** Without it the rank badges take no taps. */
  onRank?: (rankingId: PkItem['qsid'], address: string) => void;
  /** A tap on a label's question mark. */
  onTip?: (label: string) => void;
};

export const TableLook = createContext<CellOptions & { isStill: boolean }>({
  rankOrder: [],
  isStill: false,
});

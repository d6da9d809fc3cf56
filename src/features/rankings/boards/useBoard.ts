import { useEffect, useState } from 'react';
import type { ApiResponse } from '#/api/types';
import { useIndicator } from '#/ui/loading/useIndicator';
import { BoardLoader } from './BoardLoader';

/** A screen's board, asked for when it opens. The screen must be an observer. */
export function useBoard<Query, Data>(
  first: Query,
  ask: (query: Query) => Promise<ApiResponse<Data>>,
) {
  const [board] = useState(() => new BoardLoader(first, ask));
  useEffect(() => {
    void board.load();
    return board.leave;
  }, [board]);
  useIndicator(board.showsWaiting, '加载中...');
  return board;
}

import { useState } from 'react';
import { api } from '#/api/catalogue';
import { NO_REPLY } from '#/api/noReply';
import type { BoardListItem } from '#/cards/reports/AchievementItem';
import { toast } from '#/core/toast/toast';
import type { ServerPage } from '#/ui/lists/readPage';
import { usePagedList } from '#/ui/lists/usePagedList';

export type BoardFilters = { province_id?: string; college_rank?: string };

export function useBoardList({ province_id, college_rank }: BoardFilters) {
  const [filters, setFilters] = useState<BoardFilters>({ province_id, college_rank });

  const getRanks = async (page: number) => {
    const answer = await api.getRecordList<ServerPage<BoardListItem>>(
      filters.province_id,
      filters.college_rank,
      page,
    );
    // The server may have refused the filters themselves: they go, unless the student has chosen others since.
    if (page === 1 && answer.code !== 0 && answer.code !== NO_REPLY) {
      setFilters((present) => (present === filters ? {} : present));
    }
    return answer;
  };
  const list = usePagedList(filters, getRanks, {
    onAnswer: ({ total }, page) => page === 1 && toast.text(`共找到${total ?? 0}个战绩榜`),
  });

  return {
    filters,
    filter: (change: BoardFilters) => setFilters({ ...filters, ...change }),
    // The rows stay until those of the next filter have come.
    list: list.items.length > 0 ? { ...list, status: 'success' as const } : list,
  };
}

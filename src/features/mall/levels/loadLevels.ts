/*
 * Fetches the leaderboard and the member rights together and returns them as one answer. If either
 * request is refused, that refusal becomes the whole answer, with null data. On success the
 * student's own figures go into the user store, and the lists go back to the caller.
 */
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';

/** The server writes numbers as texts too. */
type Count = number | string;

export type LevelRankEntry = {
  id?: Id | null;
  rank?: Count | null;
  avatar?: string | null;
  level_id?: Count | null;
  username?: string | null;
  contribute?: Count | null;
};

type MyLevelRank = Pick<LevelRankEntry, 'rank' | 'contribute' | 'level_id'> & {
  level_validity?: string | null;
};

export type LevelRight = {
  /** Less 2, the number of its web page. */
  access: Count;
  icon?: string | null;
  name: string;
  /** By level. */
  desc?: Record<number, string | null> | null;
  requiredLevel?: Count | null;
};

type Levels = { rights: LevelRight[]; list: LevelRankEntry[]; rank?: Count | null };

/** Leaderboard and rights. What they say of the student goes into the student's record. */
export async function loadLevels(): Promise<ApiResponse<Levels>> {
  // Wrapped before the first await, while the session that asks is still the current one.
  const take = inThisSession(({ contribute, level_id, level_validity }: MyLevelRank) =>
    stores.userStore.updateContribute(
      Number(contribute ?? 0),
      Number(level_id ?? 1),
      level_validity ?? '',
    ),
  );
  const [board, rights] = await Promise.all([
    api.getTop10List<{ list?: LevelRankEntry[] | null; my_rank?: MyLevelRank | null }>(),
    api.getVipRights<{ right?: LevelRight[] | null }>(),
  ]);
  // The board is looked at first, so its code and message go back when both are refused. A code of
  // 0 without data counts as refused too.
  const refused = [board, rights].find(({ code, data }) => code !== 0 || !data);
  if (refused) return { ...refused, data: null };

  const mine = board.data?.my_rank;
  // Without a row of the student's own, the store keeps its figures.
  if (mine) take(mine);
  return {
    ...board,
    data: { rights: rights.data?.right ?? [], list: board.data?.list ?? [], rank: mine?.rank },
  };
}

import { isAmerican } from '#/api/regions';
import { isSet } from '#/core/values/isSet';
import type { UnivBaseInfo } from './UnivBaseInfo';

/** In the order of a university's ranks. */
const RANKINGS = ['QS', 'U.S.News', 'Times'] as const;

/** The rankings in which a university has a place. */
export const ranksOf = ({ shotcut }: UnivBaseInfo) =>
  RANKINGS.flatMap((name, index) => {
    const entry = shotcut?.[index];
    return entry && isSet(entry.value) ? [{ ...entry, name }] : [];
  });

/** The one that a share names. */
export const sharedRank = (university: UnivBaseInfo) =>
  ranksOf(university).find(
    ({ name }) => name === (isAmerican(university.country_id) ? 'U.S.News' : 'QS'),
  );

import type { UnivBaseInfo } from './UnivBaseInfo';

/** In the order of a university's ranks. */
const RANKINGS = [
  { name: 'QS', picture: 'QS', width: 27 },
  { name: 'U.S.News', picture: 'USnews', width: 48 },
  { name: 'Times', picture: 'times', width: 48 },
];
const UNITED_STATES = 12;

/** The rankings in which a university has a place. */
export const ranksOf = ({ shotcut }: UnivBaseInfo) =>
  RANKINGS.flatMap((ranking, index) => {
    const entry = shotcut?.[index];
    return entry?.value && entry.value !== '0' ? [{ ...ranking, ...entry }] : [];
  });

export type Rank = ReturnType<typeof ranksOf>[number];

/** The one that a share names. */
export const sharedRank = (university: UnivBaseInfo) =>
  ranksOf(university).find(
    ({ name }) => name === (university.country_id === UNITED_STATES ? 'U.S.News' : 'QS'),
  );

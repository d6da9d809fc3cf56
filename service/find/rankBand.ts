import type { University } from '../data/universities.ts';
import type { Fields } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';

/** The upper ends of each brand's bands. Band 1 is the first, a last one holds whoever ranks lower. */
const BRANDS = {
  qs_rank: { name: 'QS', rank: 'qs', ends: [50, 100, 150, 200, 250, 300] },
  times_rank: { name: 'Times', rank: 'times', ends: [10, 20, 30, 40] },
  news_rank: {
    name: 'U.S. News',
    rank: 'usNews',
    ends: [20, 40, 60, 80, 100, 120, 140, 160, 180, 200],
  },
} as const;

const brandOf = ({ rank_type }: Fields) =>
  rank_type === 'times_rank' || rank_type === 'news_rank' ? BRANDS[rank_type] : BRANDS.qs_rank;

/** A university's place in the ranking that a list was filtered by; in QS where that doesn't know it. */
export function shownRank(university: University, fields: Fields) {
  const brand = brandOf(fields);
  const place = university[brand.rank];
  return place ? { sort_name: brand.name, sort: place } : { sort_name: 'QS', sort: university.qs };
}

/** Tells which universities rank in a chosen band. "0" is any band, also beside others. */
export function inRankBand(fields: Fields): (university: University) => boolean {
  const chosen = idsIn(fields.rank_params);
  if (chosen.length === 0 || chosen.includes('0')) return () => true;
  const { rank, ends } = brandOf(fields);
  return (university) => {
    const place = university[rank];
    const band = ends.findIndex((end) => place <= end) + 1 || ends.length + 1;
    return place > 0 && chosen.includes(String(band));
  };
}

/** The rankings that know one of the universities, with their bands as the older search counts them: from 0. */
export const rankingsOf = (universities: University[]) =>
  Object.entries(BRANDS)
    .filter(([, { rank }]) => universities.some((university) => university[rank] > 0))
    .map(([key, { name, ends }]) => ({
      key,
      name: `${name}排名`,
      child: [
        ...ends.map((end, band) =>
          band ? `TOP${Number(ends[band - 1]) + 1}-${end}` : `TOP${end}`,
        ),
        `TOP${ends.at(-1)}+`,
      ].map((band, index) => ({ key: index, name: band })),
    }));

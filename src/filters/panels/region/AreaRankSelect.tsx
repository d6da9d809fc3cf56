/*
 * Shows regions and rank bands as two groups of one panel and reports both in a single result.
 * Taps from either group go through the same `tap` of areaRank, because a choice in one can matter
 * to the other: the regions decide whose bands appear until a ranking is chosen. Each tap also
 * feeds the count in the footer, and confirming adds the title to the state.
 */
import type { AreaOption } from '#/api/appConfig';
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { Chips } from '#/filters/frame/Chips';
import { holds } from '#/filters/frame/chosen';
import { GroupPanel } from '#/filters/frame/GroupPanel';
import { PopBottom } from '#/filters/frame/PopBottom';
import { useTaps } from '#/filters/frame/useTaps';
import type { PanelMemory } from '#/filters/types';
import { AREAS, type AreaRank, confirm, RANK, start, tap } from './areaRank';
import { RankBands } from './RankBands';
import { brandOf, defaultBrand } from './rankChoice';

type Props = Counting & {
  /** The chosen regions. */
  selectIds?: string;
  /**
   * The groups whose 不限 is on: "0" for the regions, "1" for the ranking, "0,1" for both.
   */
  left_id?: string;
  rank_type?: string;
  rank_params?: string;
  areaList: readonly AreaOption[];
  previous: PanelMemory;
  onConfirm: (result: AreaRank & { area_rank_name: string }) => void;
};

/**
 * Told from the regions by identity and not by its key, so the options and both callbacks must
 * share this one object.
 */
const ANY = { key: 'any', name: '不限' };

/** Regions, and a rank band of one ranking. */
export function AreaRankSelect({
  selectIds,
  left_id,
  rank_type,
  rank_params,
  areaList,
  previous,
  onConfirm,
  ...counting
}: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  const [state, onTap] = useTaps(
    () => start({ area_id: selectIds, left_id, rank_type, rank_params }),
    tap,
    queryCount,
  );
  // While `rank_type` is empty, `brandOf` finds nothing and the regions choose the bands. The rank
  // group is marked for "0" too, since that is a band choice and not an empty one.
  return (
    <>
      <GroupPanel
        height={400}
        previous={previous}
        keys={{ group: `index${counted.typeName}`, choices: `scroll${counted.typeName}` }}
        groups={[
          {
            id: AREAS,
            name: '地区',
            isChosen: holds(state.left_id, AREAS) || state.area_id !== '',
            choices: (
              <Chips
                options={[ANY, ...areaList]}
                isChosen={(area) =>
                  area === ANY ? holds(state.left_id, AREAS) : holds(state.area_id, area.key)
                }
                onPress={(area) => onTap(area === ANY ? 'anyArea' : { area: area.key })}
              />
            ),
          },
          {
            id: RANK,
            name: '排名',
            title: '学校排名',
            isChosen: holds(state.left_id, RANK) || state.rank_params !== '',
            choices: (
              <RankBands
                brand={brandOf(state.rank_type) ?? defaultBrand(state.area_id)}
                rank_params={state.rank_params}
                onTap={onTap}
              />
            ),
          },
        ]}
      />
      <PopBottom
        {...counted}
        onCancel={() => onTap('reset')}
        onConfirm={() => onConfirm(confirm(state, areaList))}
      />
    </>
  );
}

import { isAmerican } from '#/api/regions';
import type { FilterGroup } from '#/filters/types';
import { type ColumnsChoice, TwoColumns } from './TwoColumns';
import { type Ids, rankLabel } from './ticks';

type Props = {
  rankList: readonly FilterGroup[];
  ids: Ids;
  index?: number;
  /** The region of the list. */
  coutry?: number | string;
  /** The label is null after 重置. */
  onConfirm: (choice: {
    index: number;
    key?: FilterGroup['key'];
    ids: string;
    label: string | null;
  }) => void;
};

/** A ranking, and ranges of it. */
export function SelectRank({ rankList, ids, index, coutry, onConfirm }: Props) {
  const confirm = ({ index: shown, ids: chosen, isReset }: ColumnsChoice) => {
    const group = rankList[shown ?? 0];
    const label = group && !isReset ? rankLabel(group.name, group.child, chosen) : null;
    onConfirm({ index: shown ?? 0, key: group?.key, ids: chosen, label });
  };
  // The American ranking is the second.
  return (
    <TwoColumns
      groups={rankList}
      ids={ids}
      index={index}
      resetIndex={isAmerican(coutry) ? 1 : 0}
      onConfirm={confirm}
    />
  );
}

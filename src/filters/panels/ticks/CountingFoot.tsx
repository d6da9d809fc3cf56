import { useEffect, useEffectEvent } from 'react';
import { useLiveCount } from '#/filters/count/useLiveCount';
import { PopBottom } from '#/filters/frame/PopBottom';

export type Counter = {
  /** The list's total, shown until the first answer. */
  count: number;
  typeName: string;
  /** How many results these ids would leave; nothing keeps the number. Another function asks anew. */
  queryCount: (ids: string) => Promise<number | undefined>;
};

const UNANSWERED = -1;

type Props = Counter & { ids: string; onReset: () => void; onConfirm: () => void };

/** A foot that counts at once, and whenever the panel's choice changes. */
export function CountingFoot({ ids, count, typeName, queryCount, onReset, onConfirm }: Props) {
  const live = useLiveCount({}, UNANSWERED, () => queryCount(ids));
  const ask = useEffectEvent(() => void live.queryCount({}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: they make the question
  useEffect(() => ask(), [ids, queryCount]);
  return (
    <PopBottom
      count={live.innerCount === UNANSWERED ? count : live.innerCount}
      typeName={typeName}
      onCancel={onReset}
      onConfirm={onConfirm}
    />
  );
}

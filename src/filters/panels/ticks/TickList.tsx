import { ScrollView } from 'react-native';
import { HEIGHT } from '#/core/device/layout';
import type { FilterOption } from '#/filters/types';
import { type Counter, CountingFoot } from './CountingFoot';
import { InBlue } from './InBlue';
import { TickFoot } from './TickFoot';
import { type TickLook, TickRows } from './TickRows';
import { type Ids, inListOrder } from './ticks';
import { usePending } from './usePending';

type Props = TickLook & {
  options: readonly FilterOption[];
  ids: Ids;
  /** In which the ids are handed back. */
  order?: 'list' | 'picking';
  /** With it the button tells how many results the choice leaves. */
  counter?: Counter;
  /** Beyond it the rows scroll. */
  maxHeight?: number;
  onConfirm: (ids: string) => void;
};

/** A panel of options to tick. Nothing reaches the screen before 查看. */
export function TickList({
  options,
  ids,
  order = 'list',
  counter,
  maxHeight = HEIGHT * 0.55,
  onConfirm,
  ...look
}: Props) {
  const [pending, setPending] = usePending(ids);
  const chosen = order === 'list' ? inListOrder(options, pending) : pending;
  const buttons = { onReset: () => setPending(''), onConfirm: () => onConfirm(chosen) };
  return (
    <InBlue blue={look.blue}>
      <ScrollView style={{ maxHeight }}>
        <TickRows {...look} options={options} ids={chosen} onChange={setPending} />
      </ScrollView>
      {counter ? (
        <CountingFoot {...counter} {...buttons} ids={chosen} />
      ) : (
        <TickFoot {...buttons} blue={look.blue} />
      )}
    </InBlue>
  );
}

import { holds, toggle } from '#/filters/frame/chosen';
import { Tick } from '#/filters/frame/Tick';
import type { FilterOption } from '#/filters/types';
import { OptionRow } from '../region/OptionRow';
import { InBlue } from './InBlue';
import { idOf } from './ticks';

export type TickLook = {
  /** Whether the first row is 不限. */
  withAny?: boolean;
  rowHeight?: number;
  fontSize?: number;
  /** A hairline under each row. */
  isRuled?: boolean;
  blue?: string;
};

type Props = TickLook & {
  options: readonly FilterOption[];
  ids: string;
  /** The ids in the order of picking. */
  onChange: (ids: string) => void;
};

/** Rows with ticks. The choice and the scrolling are the caller's. */
export function TickRows({
  options,
  ids,
  onChange,
  withAny = true,
  rowHeight = 44,
  fontSize = 16,
  isRuled = true,
  blue,
}: Props) {
  const row = { role: 'checkbox', height: rowHeight, fontSize, isRuled } as const;
  return (
    <InBlue blue={blue}>
      {withAny && <OptionRow {...row} name="不限" isChosen={!ids} onPress={() => onChange('')} />}
      {options.map((option) => {
        const id = idOf(option);
        const isChosen = holds(ids, id);
        return (
          <OptionRow
            key={id}
            {...row}
            name={option.name}
            isChosen={isChosen}
            onPress={() => onChange(toggle(ids, id))}
          >
            <Tick checked={isChosen} />
          </OptionRow>
        );
      })}
    </InBlue>
  );
}

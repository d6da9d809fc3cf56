/*
 * Lists the sort orders as radio rows and reports a tap at once, with no confirm button.
 */
import { useState } from 'react';
import { OptionRow } from './OptionRow';

type Id = number | string;

type Props = {
  list_sort?: Id;
  list: readonly { key: Id; name: string }[];
  onConfirm: (key: Id, name: string) => void;
};

/** The orders of a list. A tap on another one is all it takes. */
export function SmartSortSelect({ list_sort, list, onConfirm }: Props) {
  const [current, setCurrent] = useState(list_sort);
  return list.map(({ key, name }) => {
    // Compared as text, so that 1 and "1" are the same order.
    const isCurrent = String(key) === String(current);
    return (
      <OptionRow
        key={key}
        role="radio"
        name={name}
        isChosen={isCurrent}
        onPress={() => {
          // The current order is not reported again.
          if (isCurrent) return;
          setCurrent(key);
          onConfirm(key, name);
        }}
      />
    );
  });
}

import { type Ref, useRef } from 'react';
import type { FlatList } from 'react-native';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';

/** Lets one drag ask for one further page at most. */
export function usePageADrag<Row>(list: PagedRows<Row>, ref: Ref<FlatList>) {
  const drag = useRef({ isOn: false, hasAsked: false, isOwed: false });

  const more = async () => {
    const { isOn, hasAsked } = drag.current;
    if (isOn && hasAsked) {
      drag.current.isOwed = true;
      return;
    }
    drag.current.hasAsked = true;
    await list.more();
  };
  // A list reports its end once for each length, so a report that was held back has to be made up for.
  const next = (isOn: boolean) => {
    const { isOwed } = drag.current;
    drag.current = { isOn, hasAsked: false, isOwed: false };
    if (isOwed) void more();
  };
  const { phases } = useScrollPhases({
    ref,
    onDragBegin: () => next(true),
    onSettled: () => next(false),
  });

  return { ...phases, list: { ...list, more } };
}

/*
 * Puts the store's columns into the live table and gives each its head card. A column that is a
 * programme gets a card to open, pin or delete it; any other becomes the card for adding. Taps are
 * recorded before they act, and the scroll state is shared by the scroller and the table inside
 * it.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { ClickTypes, type usePostAnalysisData } from '#/api/analytics';
import { LiveTable } from '#/cards/compare/LiveTable';
import { isProgramme, type PkItem } from '#/cards/compare/records';
import { TableScroller } from '#/cards/compare/scrolling/TableScroller';
import { useReadTableScroll } from '#/cards/compare/scrolling/useReadTableScroll';
import type { CellOptions } from '#/cards/compare/TableLook';
import type { Section } from '#/cards/compare/visibleSections';
import { usePkStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { idsOf, isSameId } from '../PkStore';
import { AddCard, ProgrammeCard } from './HeadCards';
import { RANK_ORDER } from './rows';

type Props = {
  sections: readonly Section[];
  records: ReturnType<typeof usePostAnalysisData>;
  onRank: CellOptions['onRank'];
  /**
   * Takes an id and not an index, since the parent asks first and the columns may move meanwhile.
   */
  onDelete: (id: PkItem['id']) => void;
};

/** Mounted anew after every load that showed the spinner, and so begins at its top left corner. */
export const ProgrammeTable = observer(function ProgrammeTable({
  sections,
  records,
  onRank,
  onDelete,
}: Props) {
  // `setItLeft` is taken off the store and called on its own, so it must work without its `this`.
  const { pkList, fixedId, setItLeft } = usePkStore();
  // The pin counts only while the pinned programme stands first: with 7 pinned, the columns 7, 3
  // show it and 3, 7 don't.
  const isFirstPinned = isSameId(fixedId, pkList[0]?.id);
  // Keeps the options the same object between drawings for as long as `onRank` stays the same.
  const cells = useMemo(() => ({ rankOrder: RANK_ORDER, onRank }), [onRank]);

  const scroll = useReadTableScroll(records);
  const { postAnalyticsData } = records;

  const add = () => {
    // With these ids the picker lies over this comparison and reloads the store, instead of
    // opening another.
    const ids = idsOf(pkList);
    postAnalyticsData({ button_id: ClickTypes.AddMajor, related_id: ids });
    newRouteTo(addressTo('selectmajor', { ids }));
  };
  const open = ({ id }: PkItem) => {
    postAnalyticsData({ button_id: ClickTypes.MajorDetail, related_id: id });
    newRouteTo(addressTo('major', { id }));
  };
  // The index is the column's place in `pkList`, which is what the store is given to move it by.
  const pin = ({ id }: PkItem, index: number) => {
    postAnalyticsData({ button_id: ClickTypes.FixedLeft, related_id: id });
    setItLeft(index);
  };

  return (
    <TableScroller scroll={scroll}>
      <LiveTable
        scroll={scroll}
        columns={pkList}
        sections={sections}
        cells={cells}
        isFirstPinned={isFirstPinned}
        card={(column, index) =>
          isProgramme(column) ? (
            <ProgrammeCard
              column={column}
              isPinned={isFirstPinned && index === 0}
              onOpen={() => open(column)}
              onPin={() => pin(column, index)}
              onDelete={() => onDelete(column.id)}
            />
          ) : (
            <AddCard onPress={add} />
          )
        }
      />
    </TableScroller>
  );
});

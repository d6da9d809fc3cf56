/*
 * Draws one history record as a swipeable row with a share and a delete button. The kind's number
 * picks a card from CARDS, and as the cards take the same data and onPress, the row treats them
 * alike.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { ArticleItemV2 } from '#/cards/articles/ArticleItemV2';
import { CaseItemV2 } from '#/cards/cases/CaseItemV2';
import { ProgrammeRow } from '#/cards/programmes/ProgrammeRow';
import { UnivItemV2 } from '#/cards/schools/UnivItemV2';
import { PD_14 } from '#/core/device/layout';
import { Share2, Trash2 } from '#/ui/icons';
import { AppleStyleSwipeableRow, type SwipeableHandle } from '#/ui/lists/AppleStyleSwipeableRow';
import { PlainView } from '#/ui/lists/PlainView';
import { colors } from '#/ui/theme';
import { factChips } from '../factChips';
import type { HistoryKind, HistoryRecord } from './historyKinds';

/**
 * open gets the bare id from the card. The other two get the whole record, since sharing and
 * deleting read its fields by kind.
 */
export type RowActions = {
  open: (id: Id) => void;
  share: (record: HistoryRecord) => void;
  remove: (record: HistoryRecord) => void;
  onSwipe: (row: SwipeableHandle) => void;
};

type Props = { kind: HistoryKind; record: HistoryRecord; isRuled?: boolean; actions: RowActions };
type CardProps = { data: HistoryRecord; onPress: (id: Id) => void };

/**
 * The row already has its side padding, so the card's own spacing and corners are taken off.
 */
const SchoolItem = (card: CardProps) => <UnivItemV2 {...card} style={styles.school} />;

const MajorItem = (card: CardProps) => (
  <ProgrammeRow
    {...card}
    frame="plain"
    logoSize={60}
    rank={{ sort_name: 'qs', sort: card.data.qs }}
    chips={factChips(card.data)}
    showsFlag
    showsFee
    facts="under"
  />
);

const CaseItem = (card: CardProps) => (
  <PlainView style={styles.case}>
    <CaseItemV2 {...card} isShowPadding={false} />
  </PlainView>
);

/**
 * The order follows the type numbers in historyKinds, which start at 1: type 3 reads place 2,
 * CaseItem. A new kind needs its card at the matching place.
 */
const CARDS = [SchoolItem, MajorItem, CaseItem, ArticleItemV2];

/** One thing that was looked at, with its two buttons under its right end. */
export const HistoryRow = memo(function HistoryRow({ kind, record, isRuled, actions }: Props) {
  // The cards are defined outside the render, so Card stays the same component and isn't mounted
  // anew each time.
  const Card = CARDS[kind.type - 1] ?? SchoolItem;
  return (
    <AppleStyleSwipeableRow
      staysOpen
      actionWidth={57}
      onSwipeableWillOpen={actions.onSwipe}
      rightMenu={[
        { text: '分享', icon: Share2, color: colors.brand, onPress: () => actions.share(record) },
        { text: '删除', icon: Trash2, color: colors.danger, onPress: () => actions.remove(record) },
      ]}
    >
      <PlainView style={styles.row}>
        <Card data={record} onPress={actions.open} />
        {isRuled && <PlainView style={styles.rule} />}
      </PlainView>
    </AppleStyleSwipeableRow>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: PD_14, backgroundColor: colors.white },
  school: { marginTop: 0, paddingHorizontal: 0, borderRadius: 0 },
  case: { paddingBottom: 10 },
  rule: { height: 1, backgroundColor: '#F1F0F5' },
});

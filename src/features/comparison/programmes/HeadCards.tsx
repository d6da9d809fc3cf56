/*
 * Provides the cards at the head of the comparison table: one for a programme, with corner buttons
 * to pin and delete it, and one that invites another. Neither touches the store; the taps are
 * passed to the handlers given.
 */
import { StyleSheet } from 'react-native';
import { CARD_HEIGHT, ColumnCard } from '#/cards/compare/ColumnCard';
import type { PkItem } from '#/cards/compare/records';
import { Pin, Plus, X } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  column: PkItem;
  isPinned: boolean;
  onOpen: () => void;
  onPin: () => void;
  onDelete: () => void;
};

export function ProgrammeCard({ column, isPinned, onOpen, onPin, onDelete }: Props) {
  // The icon's outline, its fill and the label share this colour: white on the brand ground when
  // pinned, the text colour on grey when not.
  const color = isPinned ? colors.white : colors.text;
  return (
    <ColumnCard column={column} onPress={onOpen}>
      <Touchable hitSlop={6} onPress={onPin} style={[styles.pin, isPinned && styles.pinned]}>
        <Pin size={12} color={color} fill={isPinned ? color : 'none'} />
        <Text style={[styles.pinText, { color }]}>{isPinned ? '已钉住' : '钉在左边'}</Text>
      </Touchable>
      <Touchable aria-label="删除" hitSlop={6} onPress={onDelete} style={styles.delete}>
        <X size={14} color={colors.faint} />
      </Touchable>
    </ColumnCard>
  );
}

/**
 * The limit is only told here. The picker is what enforces it.
 */
export const AddCard = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.add}>
    <Plus size={28} color={colors.brand} />
    <Text style={styles.addText}>添加专业</Text>
    <Text style={styles.limit}>最多可添加5个</Text>
  </Touchable>
);

/**
 * The hit slop of 6 widens these small corner targets: the cross takes 14 + 2 * 6 = 26 by 14 + 2 *
 * 4 = 22, and answers taps within 38 by 34. The add card takes `CARD_HEIGHT` from the programme
 * cards' module.
 */
const styles = StyleSheet.create({
  pin: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: 19,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 5,
    borderBottomRightRadius: radii.s,
    backgroundColor: '#E3E3EA',
  },
  pinned: { backgroundColor: colors.brand },
  pinText: { fontSize: 10, lineHeight: 14 },
  delete: { position: 'absolute', top: 0, right: 0, paddingHorizontal: 6, paddingVertical: 4 },
  add: {
    height: CARD_HEIGHT,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
    borderRadius: radii.s,
    backgroundColor: colors.page,
  },
  addText: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.brand },
  limit: { fontSize: 11, lineHeight: 15, color: colors.faint },
});

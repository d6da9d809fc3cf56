/*
 * Shows the areas as rows to tick in a sheet, with a note below if there is one. It keeps no ticks
 * itself: each change goes to the parent as a new string and comes back through the props.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { AreaOption } from '#/account/types';
import { PanelButtons } from '#/filters/frame/PanelButtons';
import { InBlue } from '#/filters/panels/ticks/InBlue';
import { TickRows } from '#/filters/panels/ticks/TickRows';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  isVisible: boolean;
  options: readonly AreaOption[];
  /** "7,11", in the order of ticking. The screen keeps them, and decides what a closed sheet forgets. */
  ticks: string;
  /**
   * Left out when undefined; an empty string would still take up its padding.
   */
  note?: string;
  /**
   * The cancel button calls this with an empty string, which clears the ticks but leaves the sheet
   * open.
   */
  onTick: (ticks: string) => void;
  onClose: () => void;
  onConfirm: () => void;
};

export function AreaSheet({ isVisible, options, ticks, note, onTick, onClose, onConfirm }: Props) {
  // Confirming comes first, because closing may make the parent drop the ticks.
  const confirm = () => {
    onConfirm();
    onClose();
  };
  return (
    <BaseModal isVisible={isVisible} title="意向地区" lockName="area-sheet" onClose={onClose}>
      <ScrollView style={styles.rows}>
        <TickRows
          options={options}
          ids={ticks}
          onChange={onTick}
          withAny={false}
          rowHeight={48}
          fontSize={15}
          blue={colors.brand}
        />
      </ScrollView>
      {note !== undefined && <Text style={styles.note}>{note}</Text>}
      <InBlue blue={colors.brand}>
        <PanelButtons confirmText="确定" onCancel={() => onTick('')} onConfirm={confirm} />
      </InBlue>
      <BottomSafeSpacer />
    </BaseModal>
  );
}

/**
 * At 48 a row, 400 shows eight rows and part of a ninth, and the rest scrolls.
 */
const styles = StyleSheet.create({
  rows: { maxHeight: 400 },
  note: { padding: 14, fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.faint },
});

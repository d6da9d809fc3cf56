/*
 * Turns the edition's region groups into the groups of a GroupPanel inside a modal. A tap on a
 * chip hands the whole region to onConfirm; closing the sheet is left to the caller.
 */
import { useState } from 'react';
import type { Id } from '#/api/catalogue/Id';
import { GroupPanel } from '#/filters/frame/GroupPanel';
import { CHIP_WIDTH } from '#/filters/frame/PanelKind';
import type { PanelMemory } from '#/filters/types';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { ChipSection } from '../ChipSection';
import type { RankArea, RankAreaGroup } from '../records';

type Props = {
  isVisible: boolean;
  selectId: Id;
  list?: readonly RankAreaGroup[] | null;
  onConfirm: (area: RankArea) => void;
  onCancel: () => void;
};

/** Regions by their groups. It opens again on the group that was looked at last. */
export function RankRegionPicker({ isVisible, selectId, list, onConfirm, onCancel }: Props) {
  // One object for as long as the picker is mounted, without a setter. A literal in the JSX would
  // be a new one at each render and forget the last group.
  const [previous] = useState<PanelMemory>({});
  const groups = (list ?? []).map(({ label, children }) => {
    const chips = (children ?? []).map((area) => ({
      name: area.label,
      isChosen: String(area.value) === String(selectId),
      // Passes the region object itself and not just its value, as the view stores label and key
      // along with it.
      onPress: () => onConfirm(area),
    }));
    // The label doubles as id, so two groups must not share one. A group counts as chosen as soon
    // as one of its chips is.
    return {
      id: label,
      name: label,
      title: null,
      isChosen: chips.some(({ isChosen }) => isChosen),
      choices: <ChipSection title={label} chips={chips} chipWidth={CHIP_WIDTH} />,
    };
  });
  return (
    <BaseModal
      isVisible={isVisible}
      title="选择地区"
      lockName="pick-country-modal"
      onClose={onCancel}
    >
      <GroupPanel
        groups={groups}
        height={500}
        endBand={1}
        previous={previous}
        keys={{ group: 'group', choices: 'offset' }}
      />
      <BottomSafeSpacer />
    </BaseModal>
  );
}

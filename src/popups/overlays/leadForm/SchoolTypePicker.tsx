/*
 * Offers the types of school on a wheel with one column and reports the confirmed row as a type.
 */
import { WheelSheet } from '#/ui/dialogs/WheelSheet';
import type { LayerControl } from '#/ui/layers/useLayer';
import { SCHOOL_TYPES, type School } from './leadRules';

type Type = School['schoolType'];
type Props = { layer: LayerControl; chosen: Type; onChoose: (type: Type) => void };

/**
 * Keeps the order of `SCHOOL_TYPES`, so `chosen` serves directly as the row's index.
 */
const LABELS = SCHOOL_TYPES.map(({ label }) => label);

/** Where the student's first degree is from. */
export const SchoolTypePicker = ({ layer, chosen, onChoose }: Props) => (
  <WheelSheet
    frame="bar"
    isVisible={layer.isOpen}
    columns={[{ options: LABELS, index: chosen }]}
    onClose={layer.close}
    onConfirm={([row]) => onChoose(row === 1 ? 1 : 0)}
  />
);

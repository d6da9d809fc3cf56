/*
 * Draws the filters' row tick in the brand colour.
 */
import { Tick as RowTick } from '#/filters/frame/Tick';
import { colors } from '#/ui/theme';

export const Tick = ({ checked }: { checked: boolean }) => (
  <RowTick checked={checked} color={colors.brand} />
);

/*
 * Gives a panel that shows no result count its reset and confirm buttons, in InBlue's default
 * colour when no blue is passed.
 */
import { PanelButtons } from '#/filters/frame/PanelButtons';
import { InBlue } from './InBlue';

type Props = { blue?: string; onReset: () => void; onConfirm: () => void };

export const TickFoot = ({ blue, onReset, onConfirm }: Props) => (
  <InBlue blue={blue}>
    <PanelButtons confirmText="查看" onCancel={onReset} onConfirm={onConfirm} />
  </InBlue>
);

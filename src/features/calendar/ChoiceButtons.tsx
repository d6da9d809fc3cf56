/*
 * Wraps a cancel and confirm pair in the brand colour and hands both callbacks through unchanged.
 */
import { PanelButtons } from '#/filters/frame/PanelButtons';
import { InBlue } from '#/filters/panels/ticks/InBlue';
import { colors } from '#/ui/theme';

export const ChoiceButtons = (props: { onCancel: () => void; onConfirm: () => void }) => (
  <InBlue blue={colors.brand}>
    <PanelButtons {...props} isEven cancelText="取消" confirmText="确定" />
  </InBlue>
);

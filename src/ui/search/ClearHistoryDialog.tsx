/*
 * Asks before the search history is cleared; it has no handlers, so the outcome rests with
 * `layer`.
 */
import type { ComponentProps } from 'react';
import { ModalAlert } from '../dialogs/ModalAlert';

const CARD = { width: 300 };

export const ClearHistoryDialog = ({ layer }: Pick<ComponentProps<typeof ModalAlert>, 'layer'>) => (
  <ModalAlert layer={layer} content="确定要清空搜索历史吗？" viewStyle={CARD} />
);

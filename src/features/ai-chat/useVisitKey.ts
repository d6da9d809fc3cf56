import { useUserStore } from '#/core/state/useStores';
import type { Id } from './records';

/** The key of a screen's content: another dialog or another student starts it anew. For observers. */
export const useVisitKey = (dialogId: Id = '') => `${useUserStore().info?.id_guest}/${dialogId}`;

import { showsConsultEntries } from '#/account/showsConsultEntries';
import { useUserStore } from '#/core/state/useStores';

/** Whether consultants and fees may show. For observers. */
export const useIsWhite = () => showsConsultEntries(useUserStore().info);

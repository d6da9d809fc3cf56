import { stores } from './stores';

export const useAcodeStore = () => stores.acodeStore;
export const useAppStore = () => stores.appStore;
export const useUserStore = () => stores.userStore;

import { stores } from './stores';

export const useAppStore = () => stores.appStore;
export const useUserStore = () => stores.userStore;

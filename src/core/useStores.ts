/*
 * Looks the stores up at each call, not on import.
 */
import { stores } from './stores';

export const useAcodeStore = () => stores.acodeStore;
export const useAppStore = () => stores.appStore;
export const useHomeStore = () => stores.homeStore;
export const useUserStore = () => stores.userStore;

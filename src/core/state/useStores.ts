import { createContext, useContext } from 'react';
import { type Stores, stores } from './stores';

/** @offered */
export const HomeStoreContext = createContext<Stores['homeStore'] | null>(null);

export const useAcodeStore = () => stores.acodeStore;
export const useAppStore = () => stores.appStore;
export const useHomeStore = () => useContext(HomeStoreContext) ?? stores.homeStore;
export const usePkStore = () => stores.pkStore;
export const useUserStore = () => stores.userStore;

/*
 * Gives components the nearest provided push store, or the shared one where none is provided.
 */
import { createContext, useContext } from 'react';
import { stores } from '#/core/state/stores';
import type { PushStore } from './PushStore';

/** @offered */
export const PushStoreContext = createContext<PushStore | null>(null);

export const usePushStore = () => useContext(PushStoreContext) ?? stores.pushStore;

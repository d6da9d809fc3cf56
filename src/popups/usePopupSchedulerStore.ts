/*
 * Gives components the pop-up scheduler's store: the one a provider passes down, or else the
 * shared one.
 */
import { createContext, useContext } from 'react';
import { stores } from '#/core/state/stores';
import type { PopupSchedulerStore } from './PopupSchedulerStore';

/** @offered */
export const PopupSchedulerStoreContext = createContext<PopupSchedulerStore | null>(null);

export const usePopupSchedulerStore = () =>
  useContext(PopupSchedulerStoreContext) ?? stores.popupSchedulerStore;

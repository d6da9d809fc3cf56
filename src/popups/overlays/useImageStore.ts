/*
 * Hands out the image store of the nearest provider, or the app-wide one without a provider.
 */
import { createContext, useContext } from 'react';
import { stores } from '#/core/state/stores';
import type { ImageStore } from './ImageStore';

/** @offered */
export const ImageStoreContext = createContext<ImageStore | null>(null);

export const useImageStore = () => useContext(ImageStoreContext) ?? stores.imageStore;

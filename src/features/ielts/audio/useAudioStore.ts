/*
 * Gives components the shared audio store; they follow its changes only as observers.
 */
import { stores } from '#/core/state/stores';

export const useAudioStore = () => stores.audioStore;

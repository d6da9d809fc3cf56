import { stores } from '#/core/stores';

export const useAudioStore = () => stores.audioStore;

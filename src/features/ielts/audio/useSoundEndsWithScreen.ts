import { useEffect } from 'react';
import { stores } from '#/core/stores';

export const useSoundEndsWithScreen = () =>
  useEffect(() => () => void stores.audioStore.onStopPlayer(), []);

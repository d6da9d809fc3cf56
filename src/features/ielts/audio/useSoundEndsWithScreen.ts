/*
 * Stops the playback when the component using the hook unmounts; mounting does nothing.
 */
import { useEffect } from 'react';
import { stores } from '#/core/state/stores';

export const useSoundEndsWithScreen = () =>
  useEffect(() => () => void stores.audioStore.onStopPlayer(), []);

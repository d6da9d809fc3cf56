import { useAudioStore } from './useAudioStore';

/** What a play button of an observer needs. Only the current one hears of pauses, and none of positions. */
export function usePlayback(uri: string | null | undefined, onStart?: () => void) {
  const { playerInfo, onStartPlayer, onPausePlayer, onResumePlayer } = useAudioStore();
  const isCurrent = !!uri && uri === playerInfo.uri;
  const isPlaying = isCurrent && !playerInfo.isPause;

  const toggle = () => {
    if (!uri) return;
    if (!isCurrent || playerInfo.isFinish) {
      void onStartPlayer(uri);
      onStart?.();
    } else void (isPlaying ? onPausePlayer() : onResumePlayer());
  };

  return { isCurrent, isPlaying, toggle };
}

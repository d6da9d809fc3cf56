import { useEffect, useRef, useState } from 'react';
import { clock } from '#/core/time/clock';

const HIDDEN = { showVideoControl: false, hasSpeeds: false };
const SHOWN_FOR = 4000;

/** The controls over a video, with the panel of speeds. Left alone they hide. */
export function useControls() {
  const [controls, setControls] = useState(HIDDEN);
  const cancelHiding = useRef(() => {});

  const resetTimer = () => {
    cancelHiding.current();
    cancelHiding.current = clock.after(SHOWN_FOR, () => setControls(HIDDEN));
  };
  useEffect(() => () => cancelHiding.current(), []);

  return {
    ...controls,
    /** Begins the time until they hide anew. */
    resetTimer,
    /** Or shows them, when they are hidden. */
    hideControl() {
      setControls({ showVideoControl: !controls.showVideoControl, hasSpeeds: false });
      if (!controls.showVideoControl) resetTimer();
    },
    toggleSpeeds() {
      setControls({ ...controls, hasSpeeds: !controls.hasSpeeds });
      resetTimer();
    },
    closeSpeeds() {
      setControls({ ...controls, hasSpeeds: false });
    },
  };
}

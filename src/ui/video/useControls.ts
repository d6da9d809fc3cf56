import { useEffect, useRef, useState } from 'react';
import { clock } from '#/core/time/clock';

const HIDDEN = { isShown: false, hasSpeeds: false };
const SHOWN_FOR = 4000;

/** The controls over a video, with the panel of speeds. Left alone they hide. */
export function useControls() {
  const [controls, setControls] = useState(HIDDEN);
  const cancelHiding = useRef(() => {});

  const keep = () => {
    cancelHiding.current();
    cancelHiding.current = clock.after(SHOWN_FOR, () => setControls(HIDDEN));
  };
  useEffect(() => () => cancelHiding.current(), []);

  return {
    ...controls,
    /** Begins the time until they hide anew. */
    keep,
    toggle() {
      setControls({ isShown: !controls.isShown, hasSpeeds: false });
      if (!controls.isShown) keep();
    },
    toggleSpeeds() {
      setControls({ ...controls, hasSpeeds: !controls.hasSpeeds });
      keep();
    },
    closeSpeeds() {
      setControls({ ...controls, hasSpeeds: false });
    },
  };
}

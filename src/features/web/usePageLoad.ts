import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { clock } from '#/core/time/clock';
import type { LoadingHandle } from '#/ui/loading/Loading';

const LONGEST_WAIT = 3000;

/** The spinner over a page that loads. After 3 s the page is late, until it has loaded or spoken after all. */
export function usePageLoad(hasSpinner: boolean, isFailed: boolean) {
  const spinner = useRef<LoadingHandle>(null);
  const stopWaiting = useRef(() => {});
  const hasSpoken = useRef(false);
  const [isLate, setLate] = useState(false);

  const begin = useEffectEvent(() => {
    hasSpoken.current = false;
    if (hasSpinner) spinner.current?.show();
    stopWaiting.current = clock.after(LONGEST_WAIT, () => {
      spinner.current?.hide();
      setLate(!hasSpoken.current);
    });
  });
  /** What has loaded without a word may be a server's error, and no page. */
  const end = useCallback((isSilent = false) => {
    spinner.current?.hide();
    if (isSilent) return;
    stopWaiting.current();
    setLate(false);
  }, []);

  /** Its script runs, so it draws its own way out. Its pictures may take their time. */
  const hear = () => {
    hasSpoken.current = true;
    setLate(false);
  };

  useEffect(() => {
    if (isFailed) return;
    begin();
    return () => end();
  }, [isFailed, end]);

  return { spinner, isLate, end, hear };
}

import { useRef, useState } from 'react';
import { useGoBack } from '../page/useGoBack';

/**
 * Sends a form once: presses while the request runs do nothing. `leave` goes back, unless another screen
 * lies over this one by then or the student has left it already.
 */
export function useSubmit<Args extends unknown[]>(
  send: (leave: () => void, ...args: Args) => Promise<unknown>,
) {
  const leave = useGoBack();
  const isRunning = useRef(false);
  const [isSending, setSending] = useState(false);

  const submit = async (...args: Args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setSending(true);
    try {
      await send(leave, ...args);
    } finally {
      isRunning.current = false;
      setSending(false);
    }
  };

  return { submit, isSending };
}

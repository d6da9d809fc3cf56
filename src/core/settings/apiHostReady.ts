let settle = () => {};

/**
 * Settles when the launch has read which API host this device uses. Whoever asks the server with the
 * stored login waits for it: another host would refuse the session and log the student out.
 */
export const apiHostReady = new Promise<void>((resolve) => {
  settle = resolve;
});

export const markApiHostReady = () => settle();

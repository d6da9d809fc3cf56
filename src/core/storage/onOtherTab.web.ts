/** Tells when another tab of the browser has written or removed a record. */
export function onOtherTab(key: string, listener: () => void): void {
  globalThis.window?.addEventListener('storage', (event) => {
    // Without a key, all records went at once.
    if ((event.key ?? key) === key) listener();
  });
}

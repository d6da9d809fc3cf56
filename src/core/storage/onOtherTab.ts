/** Only browsers run the app more than once on the same records. */
export function onOtherTab(_key: string, _listener: () => void): void {}

/** The page around the app, or a browser test, raises them as `CustomEvent`s named "native:…". */
export function onNativeEvent(name: string, listener: (payload: unknown) => void): () => void {
  const hear = (event: Event) => listener((event as CustomEvent).detail);
  globalThis.addEventListener(`native:${name}`, hear);
  return () => globalThis.removeEventListener(`native:${name}`, hear);
}

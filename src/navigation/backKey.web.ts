const handlers: (() => boolean)[] = [];

function onKey(event: KeyboardEvent): void {
  // While Chinese is typed, Escape belongs to the list of characters.
  if (event.key !== 'Escape' || event.repeat || event.isComposing) return;
  handlers.findLast((handler) => handler());
}

/**
 * A browser's back key is Escape. The newest handler is asked first; `true` keeps it from the others. Text
 * fields keep their keys to themselves, so it is caught on its way down.
 */
export function onBackKey(handler: () => boolean): () => void {
  if (handlers.length === 0) window.addEventListener('keydown', onKey, true);
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    if (handlers.length === 0) window.removeEventListener('keydown', onKey, true);
  };
}

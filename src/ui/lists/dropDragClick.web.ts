/** For the start of a drag: where a mouse lets go of a row it also clicks on it. */
export function dropDragClick() {
  const next = new AbortController();
  const options = { capture: true, once: true, signal: next.signal };
  addEventListener('click', (event) => event.stopPropagation(), options);
  addEventListener('pointerdown', () => next.abort(), options);
}

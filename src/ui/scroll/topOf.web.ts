/** Browsers report a view's size, not its moves, so the view of an earlier report is looked at again. */
export function topOf(layoutEvent: object): number | null {
  const view = 'target' in layoutEvent && layoutEvent.target;
  return view instanceof HTMLElement && view.offsetParent ? view.offsetTop : null;
}

/** The lines of an element's text as the browser has broken them, those that are cut off too. */
export function readLines(element: Element): string[] {
  const nodes = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  const starts: number[] = [];
  let whole = '';
  let bottom = Number.NEGATIVE_INFINITY;

  for (let node = nodes.nextNode(); node; node = nodes.nextNode()) {
    const text = node.textContent ?? '';
    for (let index = 0; index < text.length; index += 1) {
      range.setStart(node, index);
      range.setEnd(node, index + 1);
      const [box] = range.getClientRects();
      // Sizes can differ within a line, so it is a letter's middle that counts.
      if (!box || (box.top + box.bottom) / 2 <= bottom) continue;
      starts.push(whole.length + index);
      bottom = box.bottom;
    }
    whole += text;
  }
  return starts.map((start, line) => whole.slice(start, starts[line + 1]));
}

import { Edge, Gutter, type Node } from 'yoga-layout/load';
import { type LaidOut, textOf } from './phoneLayout';

const sidesOf = (node: Node, part: 'Border' | 'Margin' | 'Padding') =>
  node[`getComputed${part}`](Edge.Left) + node[`getComputed${part}`](Edge.Right);

function faultsIn({ node, drawn, children }: LaidOut) {
  const gap = node.getGap(Gutter.Column).value || 0;
  const room = node.getComputedWidth() - sidesOf(node, 'Padding') - sidesOf(node, 'Border') + gap;
  const counts = children.flatMap((tile) => {
    const width = tile.node.getComputedWidth() + sidesOf(tile.node, 'Margin') + gap;
    const count = Math.round(room / width);
    // Halves and quarters are exact.
    return count > 2 && count !== 4 && Math.abs(count * width - room) < 0.01 ? [count] : [];
  });
  return [...new Set(counts)].map(
    (count) => `${count} tiles fill a row that wraps: ${textOf(drawn)}`,
  );
}

/**
 * Rows that wrap and whose tiles fill them to the last fraction. Phones add inexact widths, so on some of them the last
 * tile falls into the next line.
 */
export const fullRows = (view: LaidOut): string[] => [
  ...(view.style.flexWrap === 'wrap' ? faultsIn(view) : []),
  ...view.children.flatMap(fullRows),
];

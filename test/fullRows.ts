import { Dimensions, StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import {
  Align,
  Edge,
  FlexDirection,
  Gutter,
  loadYoga,
  type Node,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

type Drawn = ReactTestRendererJSON;
type Row = { node: Node; tiles: Node[]; text: string };

/** The phones' own layout engine. */
const engine = loadYoga().then(({ Config, Node }) => {
  const config = Config.create();
  // Widths stay fractions.
  config.setPointScaleFactor(0);
  return () => Node.create(config);
});

const textOf = (drawn: Drawn | string): string =>
  typeof drawn === 'string' ? drawn : (drawn.children ?? []).map(textOf).join('');

const alignment = (name: string) => (name === 'stretch' ? Align.Stretch : Align.FlexStart);

/** Only what decides widths. */
function applyStyle(node: Node, style: Drawn['props']) {
  node.setWidth(style.width);
  node.setMinWidth(style.minWidth);
  node.setMaxWidth(style.maxWidth);
  node.setFlex(style.flex);
  node.setFlexGrow(style.flexGrow);
  node.setFlexShrink(style.flexShrink);
  node.setFlexBasis(style.flexBasis);
  node.setGap(Gutter.Column, style.columnGap ?? style.gap);
  node.setAlignItems(alignment(style.alignItems ?? 'stretch'));
  if (style.alignSelf) node.setAlignSelf(alignment(style.alignSelf));
  if (style.flexDirection?.startsWith('row')) node.setFlexDirection(FlexDirection.Row);
  if (style.flexWrap === 'wrap') node.setFlexWrap(Wrap.Wrap);
  if (style.position === 'absolute') node.setPositionType(PositionType.Absolute);
  for (const side of ['Left', 'Right'] as const) {
    const edge = Edge[side];
    node.setMargin(edge, style[`margin${side}`] ?? style.marginHorizontal ?? style.margin);
    node.setPadding(edge, style[`padding${side}`] ?? style.paddingHorizontal ?? style.padding);
    node.setBorder(edge, style[`border${side}Width`] ?? style.borderWidth);
    node.setPosition(edge, style[side.toLowerCase()] ?? style.inset);
  }
}

/** Hands the engine what is drawn, and notes the rows that wrap. */
function nodeOf(drawn: Drawn, create: () => Node, rows: Row[], ofContent = {}): Node {
  const { type, props, children } = drawn;
  const style = { ...ofContent, ...StyleSheet.flatten(props.style) };
  const node = create();
  applyStyle(node, style);
  if (type === 'Text') {
    // Roughly, and with a fraction by which texts never fill a row exactly.
    const width = textOf(drawn).length * (style.fontSize ?? 14) + 0.123;
    node.setMeasureFunc((room) => ({ width: Math.min(width, room || width), height: 0 }));
    return node;
  }
  const inner = type === 'RCTScrollView' ? StyleSheet.flatten(props.contentContainerStyle) : {};
  const tiles = (children ?? [])
    .filter((child) => typeof child !== 'string')
    .map((child) => nodeOf(child, create, rows, inner));
  for (const [place, tile] of tiles.entries()) node.insertChild(tile, place);
  if (style.flexWrap === 'wrap') rows.push({ node, tiles, text: textOf(drawn) });
  return node;
}

const sidesOf = (node: Node, part: 'Border' | 'Margin' | 'Padding') =>
  node[`getComputed${part}`](Edge.Left) + node[`getComputed${part}`](Edge.Right);

function faultsIn({ node, tiles, text }: Row) {
  const gap = node.getGap(Gutter.Column).value || 0;
  const room = node.getComputedWidth() - sidesOf(node, 'Padding') - sidesOf(node, 'Border') + gap;
  const counts = tiles.flatMap((tile) => {
    const width = tile.getComputedWidth() + sidesOf(tile, 'Margin') + gap;
    const count = Math.round(room / width);
    // Halves and quarters are exact.
    return count > 2 && count !== 4 && Math.abs(count * width - room) < 0.01 ? [count] : [];
  });
  return [...new Set(counts)].map((count) => `${count} tiles fill a row that wraps: ${text}`);
}

/**
 * Rows that wrap and whose tiles fill them to the last fraction. Phones add inexact widths, so on some of them the last
 * tile falls into the next line.
 */
export async function fullRows(drawn: Drawn[]) {
  const create = await engine;
  const rows: Row[] = [];
  const { width } = Dimensions.get('window');
  const root = nodeOf({ type: 'View', props: { style: { width } }, children: drawn }, create, rows);
  root.calculateLayout(undefined, undefined);
  const faults = rows.flatMap(faultsIn);
  root.freeRecursive();
  return faults;
}

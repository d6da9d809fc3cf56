/*
 * Rebuilds a rendered test tree as nodes of the layout engine, so that checks can ask for real
 * widths and positions. Styles are flattened and copied onto a node for each view, children are
 * attached in order, and the root gets the window's size before the layout is calculated. The
 * nodes live only while the caller's function runs; after it they are freed, so it must return
 * plain findings and not nodes.
 */
import { Dimensions, StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import {
  Align,
  Edge,
  FlexDirection,
  Gutter,
  loadYoga,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

type Drawn = ReactTestRendererJSON;
type Style = Drawn['props'];

/** A view as a phone lays it out. */
export type LaidOut = { drawn: Drawn; style: Style; node: Node; children: LaidOut[] };

/** The phones' own layout engine. */
const engine = loadYoga().then(({ Config, Node }) => {
  const config = Config.create();
  // Widths stay fractions.
  config.setPointScaleFactor(0);
  // Nodes share the one config, so fractions are kept throughout the tree.
  return () => Node.create(config);
});

export const textOf = (drawn: Drawn | string): string =>
  typeof drawn === 'string' ? drawn : (drawn.children ?? []).map(textOf).join('');

/**
 * Other alignments place a view differently but size it alike: by its content, not stretched.
 */
const alignment = (name: string) => (name === 'stretch' ? Align.Stretch : Align.FlexStart);

/** Only what decides sizes. */
function applyStyle(node: Node, style: Style) {
  node.setWidth(style.width);
  node.setMinWidth(style.minWidth);
  node.setMaxWidth(style.maxWidth);
  node.setHeight(style.height);
  node.setMinHeight(style.minHeight);
  node.setMaxHeight(style.maxHeight);
  node.setFlex(style.flex);
  node.setFlexGrow(style.flexGrow);
  node.setFlexShrink(style.flexShrink);
  node.setFlexBasis(style.flexBasis);
  node.setGap(Gutter.Column, style.columnGap ?? style.gap);
  node.setGap(Gutter.Row, style.rowGap ?? style.gap);
  node.setAlignItems(alignment(style.alignItems ?? 'stretch'));
  if (style.alignSelf) node.setAlignSelf(alignment(style.alignSelf));
  if (style.flexDirection?.startsWith('row')) node.setFlexDirection(FlexDirection.Row);
  if (style.flexWrap === 'wrap') node.setFlexWrap(Wrap.Wrap);
  if (style.position === 'absolute') node.setPositionType(PositionType.Absolute);
  for (const side of ['Left', 'Right', 'Top', 'Bottom'] as const) {
    const edge = Edge[side];
    const axis = side === 'Left' || side === 'Right' ? 'Horizontal' : 'Vertical';
    // The narrower name wins: marginLeft 4, marginHorizontal 8 and margin 16 give 4 at the left, 8
    // at the right and 16 above and below.
    node.setMargin(edge, style[`margin${side}`] ?? style[`margin${axis}`] ?? style.margin);
    node.setPadding(edge, style[`padding${side}`] ?? style[`padding${axis}`] ?? style.padding);
    node.setBorder(edge, style[`border${side}Width`] ?? style.borderWidth);
    node.setPosition(edge, style[side.toLowerCase()] ?? style.inset);
  }
}

/** What the toolkit gives a scroller and its content. */
const scrolling = ({ horizontal }: Drawn['props']) => ({
  flexDirection: horizontal ? 'row' : 'column',
});

/** Hands the engine what is drawn. */
function nodeOf(drawn: Drawn, create: () => Node, ofContent: object | false = false): LaidOut {
  const { type, props, children } = drawn;
  const isScroller = type === 'RCTScrollView';
  // Later parts win: a view's own style overrides what its scroller hands down, and animated
  // values override both.
  const style = {
    ...ofContent,
    ...(isScroller && { flexGrow: 1, flexShrink: 1, ...scrolling(props) }),
    ...StyleSheet.flatten(props.style),
    ...props.jestAnimatedStyle?.value,
  };
  const node = create();
  applyStyle(node, style);
  const laidOut: LaidOut = { drawn, style, node, children: [] };
  if (type === 'Text') {
    // Roughly, and with a fraction by which texts never fill a row exactly.
    const size = style.fontSize ?? 14;
    const width = textOf(drawn).length * size + 0.123;
    // Without a bound the room is not a number, and the text stays on one line. Ten characters at
    // size 14 are 140.123 wide; in a room of 100 they take two lines of 19.6, so 39.2.
    node.setMeasureFunc((room) => ({
      width: Math.min(width, room || width),
      height: Math.ceil(width / (room || width)) * (style.lineHeight ?? size * 1.4),
    }));
    // A node that measures itself may have no children in the engine; the characters of nested
    // texts are already counted.
    return laidOut;
  }
  if (isScroller) node.setOverflow(Overflow.Scroll);
  const inner = isScroller && {
    ...scrolling(props),
    ...StyleSheet.flatten(props.contentContainerStyle),
  };
  for (const child of children ?? []) {
    // The engine needs indices without gaps, so the place comes from the children laid out so far,
    // not from the loop.
    if (typeof child === 'string') continue;
    const one = nodeOf(child, create, inner);
    node.insertChild(one.node, laidOut.children.length);
    laidOut.children.push(one);
  }
  return laidOut;
}

/** Lays out a screen as a phone does, for as long as `look` looks at it. */
export async function onPhone<Found>(drawn: Drawn[], look: (root: LaidOut) => Found) {
  const create = await engine;
  const { width, height } = Dimensions.get('window');
  // A view around the drawn ones stands for the window and bounds them.
  const root = nodeOf(
    { type: 'View', props: { style: { width, height } }, children: drawn },
    create,
  );
  root.node.calculateLayout(undefined, undefined);
  const found = look(root);
  root.node.freeRecursive();
  return found;
}

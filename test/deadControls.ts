/*
 * Walks a laid-out page from its root, adding up relative positions into places on the screen. Two
 * boxes go down with it: what is seen, cut by the screen and scrollers, and what is felt, cut by
 * every view around. A control whose middle lies in the first but not in the second is reported.
 */
import { type LaidOut, textOf } from './phoneLayout';

type Box = { left: number; top: number; right: number; bottom: number };

/**
 * Boxes that don't meet give a right side left of the left one, and no point lies in that.
 */
const common = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

const moved = ({ transform }: LaidOut['style'], name: string): number =>
  Array.isArray(transform) ? (transform.find((step) => name in step)?.[name] ?? 0) : 0;

/**
 * Controls that a phone shows but doesn't feel, with the page's lists at an offset: a touch finds a view only inside
 * all views around it.
 */
export function deadControls(page: LaidOut, offset: number): string[] {
  const faults: string[] = [];
  const visit = ({ node, drawn, style, children }: LaidOut, at: Box, seen: Box, felt: Box) => {
    const left = at.left + node.getComputedLeft() + moved(style, 'translateX');
    const top = at.top + node.getComputedTop() + moved(style, 'translateY');
    const box = {
      left,
      top,
      right: left + node.getComputedWidth(),
      bottom: top + node.getComputedHeight(),
    };
    const x = (box.left + box.right) / 2;
    const y = (box.top + box.bottom) / 2;
    const holds = (one: Box) => x > one.left && x < one.right && y > one.top && y < one.bottom;
    const isControl = drawn.type === 'TextInput' || drawn.props.onClick;
    if (isControl && holds(seen) && !holds(felt)) {
      faults.push(`no touch reaches ${drawn.props.accessibilityLabel ?? textOf(drawn)}`);
    }
    const isScroller = drawn.type === 'RCTScrollView';
    // Only the content moves: with its top at 100 and an offset of 300, children count from -200,
    // while the scroller still clips at its own box.
    const inner = isScroller && !drawn.props.horizontal ? { ...box, top: top - offset } : box;
    for (const child of children) {
      visit(child, inner, isScroller ? common(seen, box) : seen, common(felt, box));
    }
  };
  const screen = {
    left: 0,
    top: 0,
    right: page.node.getComputedWidth(),
    bottom: page.node.getComputedHeight(),
  };
  visit(page, screen, screen, screen);
  return faults;
}

/** What a page's scroll offset makes of the bar over its picture. The first two are opacities. */
export function barAt(offset: number) {
  'worklet';
  const between = (from: number, to: number) =>
    Math.min(1, Math.max(0, (offset - from) / (to - from)));
  return { ground: between(0, 80), title: between(40, 100), isDark: offset > 100 };
}

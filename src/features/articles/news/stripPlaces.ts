export type TabLayout = { x: number; width: number };

export const INDICATOR_WIDTH = 24;

/** Where the indicator stands under each tab. None until all labels are measured. */
export function indicatorTargets(layouts: readonly (TabLayout | undefined)[]): number[] {
  const targets = layouts.flatMap((one) =>
    one?.width ? [one.x + (one.width - INDICATOR_WIDTH) / 2] : [],
  );
  return targets.length === layouts.length ? targets : [];
}

/** The strip's offset that brings a label as near to the middle as its ends allow. */
export const centring = ({ x, width }: TabLayout, view: number, content: number) =>
  Math.max(0, Math.min(x + width / 2 - view / 2, content - view));

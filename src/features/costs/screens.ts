/*
 * Maps route names to the cost screens. Each `import()` sits inside a function, so a screen's
 * module is not loaded merely by reading this table.
 */
import type { ScreenTable } from '#/navigation/screenProps';
import { lazyScreen } from '#/ui/page/lazyScreen';

export const screens = {
  costcalculator: lazyScreen(() =>
    import('./questions/CostCalculator').then((m) => m.CostCalculator),
  ),
  costcalculatorresult: lazyScreen(() =>
    import('./report/CostCalculatorResult').then((m) => m.CostCalculatorResult),
  ),
  costcalculatortips: lazyScreen(() =>
    import('./tips/CostCalculatorTips').then((m) => m.CostCalculatorTips),
  ),
} satisfies ScreenTable;

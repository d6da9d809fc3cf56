import type { Programme } from '../data/programmes.ts';
import { yearlyFee } from '../find/findProgrammes.ts';

/** A year's tuition: "27.3万/年" */
export const feeText = (programme: Programme) =>
  `${Math.round(yearlyFee(programme) / 1_000) / 10}万/年`;

import { perReader } from './perReader.ts';

/** The entries whose red dot a student has seen. */
export const readDotsOf = perReader(() => new Set<number>());

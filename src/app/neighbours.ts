import type { Stores } from '#/core/stores';

type Unbuilt = 'audioStore' | 'pkStore';

/**
 * Stores whose features are still to come, each at its start values, so that everything that reads
 * them works already. A feature's real store takes the place of its line here.
 */
export const createNeighbours = (): Pick<Stores, Unbuilt> => ({
  audioStore: {},
  pkStore: { init() {} },
});

import { clock } from '#/core/clock';

/** The `time` of a search record. */
export const searchTime = () => new Date(clock.now()).toLocaleString();

import { clock } from '#/core/time/clock';

/** The `time` of a search record. */
export const searchTime = () => new Date(clock.now()).toLocaleString();

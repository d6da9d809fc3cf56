const DAY = 24 * 3_600_000;

/** Records move with the service's start, so that "in the last seven days" always has some. */
export const daysAgo = (days: number) => Date.now() - Math.round(days * DAY);

/** The year in which those who apply at a time will begin: from September on it is the next one. */
export const seasonOf = (time: number) => new Date(time + 122 * DAY).getUTCFullYear();

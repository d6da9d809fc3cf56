import { latestOnly } from '#/core/time/latestOnly';

/** Of several logins under way only the newest signs somebody in. The others answer undefined. */
export const newestLogin = latestOnly(<T>(login: Promise<T>) => login);

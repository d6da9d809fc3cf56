import { isSignedClient } from '../isSignedClient';
import type { UserInfo } from '../types';

/** Clients and those who asked for a consultation know the app sooner than others. */
export function isRatingDue(visits: number, info: UserInfo | null): boolean {
  if (isSignedClient(info)) return visits >= 3;
  return visits >= (info?.is_clue ? 5 : 10);
}

/*
 * Asks the server for the preference record and fills its gaps, so callers get a complete record
 * or null.
 */
import type { AreaOption } from '#/account/types';
import { api } from '#/api/catalogue';
import type { Loose } from '#/core/values/Loose';

export type UserPreference = {
  /** 1: recommendations follow the preferences. */
  status: 0 | 1;
  preference: { id_clss: number; cname_clss: string }[];
  areas: AreaOption[];
};

/** Null after a failure. */
export async function readPreference(): Promise<UserPreference | null> {
  const { code, data } = await api.preference.getPreference<Loose<UserPreference>>();
  if (code !== 0) return null;
  // Number lets the text "1" count as on; a missing status becomes NaN and so 0.
  return {
    status: Number(data?.status) === 1 ? 1 : 0,
    preference: data?.preference ?? [],
    areas: data?.areas ?? [],
  };
}

import type { UserInfo } from './types';

/**
 * Whether consultants, fees and what else belongs to consulting may show. Guests see them all; for a student the
 * server says so, and without its word they stay hidden.
 */
export const showsConsultEntries = (user?: UserInfo | null) =>
  !user?.token || String(user.flag_noneed) === '0';

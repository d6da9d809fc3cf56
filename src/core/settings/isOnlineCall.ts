import { getTimeByZone } from '#/core/time/formatDate';
import { globals } from './globals';

/** Whether consultants answer now: from 9 to 23 o'clock in Beijing, or when the server says so. */
export function isOnlineCall(): boolean {
  const hour = getTimeByZone().getHours();
  return globals.CONFIG_ONLINE || (hour >= 9 && hour <= 22);
}

import { ClickTypes } from '#/api/analytics';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { FooterRecord } from '#/ui/detail/footerRecord';

/** Sends a guest to the login, and answers whether it did. */
export function askToLogIn(record: FooterRecord, module_name: string): boolean {
  if (stores.userStore.info?.token) return false;
  record(ClickTypes.Login, { module_name });
  newRouteTo('login');
  return true;
}

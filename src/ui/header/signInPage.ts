import { IntegralUrlPrefix } from '#/api/clientConfig';
import { stores } from '#/core/state/stores';

/** Where students sign in for the day, and earn points by it. The server may name a page of its own. */
export const signInPage = (): string =>
  stores.appStore.config?.html?.['clockin-url'] || `${IntegralUrlPrefix()}/mission`;

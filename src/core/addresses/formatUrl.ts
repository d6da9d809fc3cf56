import { config } from '#/core/settings/config';

const secure = (url: string) => url.replaceAll('http://', 'https://');

/**
 * Typed-in addresses of videos and files, fit for a request. Only an installation's own content host keeps the
 * scheme that its setting names.
 */
export const formatUrl = (url?: string | null): string =>
  secure((url ?? '').replace(/\s/g, '')).replace(secure(config.contentHost), config.contentHost);

import { IntegralUrlPrefix } from '#/api/clientConfig';
import { globals } from '#/core/settings/globals';

/**
 * The web view's parameters for the form that new accounts fill in. It can only be left by finishing it,
 * and leads to `returnUrl` then.
 */
export function registerForm(returnUrl: string, moduleTag?: unknown) {
  const tag = moduleTag ? `&module_tag=${moduleTag}` : '';
  const query = `time=${globals.CACHE_TIME}${tag}&returnUrl=${encodeURIComponent(returnUrl)}`;
  return { url: `${IntegralUrlPrefix()}/register-form?${query}`, navBar: 'none', gesture: false };
}

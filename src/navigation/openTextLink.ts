import { openLink } from '#/core/device/openLink';
import { newRouteTo } from './newRouteTo';

/** Opens a link that an editor has written into a text. The router would lead home from what is no page. */
export function openTextLink(link: string): void {
  const address = link.trim();
  if (/^(?:mailto|tel|sms):/i.test(address)) void openLink(address);
  else if (!/^(?:$|#|about:|file:|javascript:)/i.test(address)) {
    const withScheme = (_: string, scheme = 'https') => `${scheme.toLowerCase()}://`;
    newRouteTo(address.replace(/^(?:(https?):)?\/\/|^(?=www\.)/i, withScheme));
  }
}

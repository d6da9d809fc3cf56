import { APP_SCHEME, decodeText, REPORT_LINK, unwrapAppLink } from './appLinks';
import { detailScreenOf, screenInsteadOf } from './webSites';

type Target = {
  kind: 'screen' | 'webPage' | 'miniProgram';
  /** Without the links that were wrapped around it. */
  address: string;
  /** It never takes the place of the screen on top. */
  alwaysPushes?: true;
};

/** What an address leads to. The router and the rules for guests both ask here, so they can't disagree. */
export function readAddress(address: string): Target {
  if (address.startsWith('mp://')) return { kind: 'miniProgram', address };
  if (address.startsWith(REPORT_LINK)) {
    return { kind: 'screen', address: 'report', alwaysPushes: true };
  }
  const link = unwrapAppLink(address);
  if (link?.isWebPage) {
    const page = decodeText(link.text);
    if (page.startsWith(APP_SCHEME)) return readAddress(page);
    return { kind: 'webPage', address: link.text, alwaysPushes: true };
  }
  if (link || !address.startsWith('http'))
    return { kind: 'screen', address: link?.text ?? address };

  const detail = detailScreenOf(address);
  if (detail) return { kind: 'screen', address: detail };
  const screen = screenInsteadOf(address);
  if (screen) return { kind: 'screen', address: screen, alwaysPushes: true };
  return { kind: 'webPage', address };
}

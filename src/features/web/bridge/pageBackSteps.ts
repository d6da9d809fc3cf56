import { WebUrlPrefix } from '#/api/clientConfig';
import { config } from '#/core/settings/config';

type Shown = {
  /** The page on show. */
  url: string;
  canGoBack: boolean;
  /** The page can't be shown. */
  isFailed: boolean;
};

/** After signing, the way back through a contract's pages would only lead to the same contract again. */
const isContractPage = (url: string) =>
  url.includes(`${WebUrlPrefix()}/contract/list`) ||
  (config.contractSigningHost !== '' && url.includes(config.contractSigningHost));

/** What the bar's back button does. A page may ask for the same. */
export const barBackStep = ({ url, canGoBack, isFailed }: Shown): 'back' | 'close' =>
  canGoBack && !isFailed && !isContractPage(url) ? 'back' : 'close';

/** What the back key does. A page that wants to be left by its own buttons keeps it. */
export function keyBackStep(
  { canGoBack, isFailed }: Shown,
  gesture: boolean,
): 'stay' | 'back' | 'close' {
  if (isFailed) return 'close';
  if (!gesture) return 'stay';
  return canGoBack ? 'back' : 'close';
}

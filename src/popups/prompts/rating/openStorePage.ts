import { Linking } from 'react-native';
import { IS_IOS } from '#/core/device/platform';
import { config } from '#/core/settings/config';
import { AppStoreUtils } from './AppStoreUtils';

const PACKAGE = 'com.patharapp';
const MARKET_PAGE = `market://details?id=${PACKAGE}`;

const search = () => Linking.openURL(config.androidStoreSearch + PACKAGE);

/** Leads to where the app can be rated. Nothing waits for it, and no failure is told. */
export async function openStorePage(): Promise<void> {
  try {
    const isOpen = await AppStoreUtils.openAppStore(PACKAGE);
    if (!isOpen && !IS_IOS) await search();
  } catch {
    // The call itself failed, not the opening.
    if (await Linking.canOpenURL(MARKET_PAGE)) await Linking.openURL(MARKET_PAGE);
    else await search();
  }
}

import type { LinkingOptions } from '@react-navigation/native';
import { stores } from '#/core/state/stores';
import { addressOf, stateAt } from '#/navigation/browserAddress';

/** In a browser every screen has an address, and the browser's own back button works. */
export const browserLinking: LinkingOptions<object> = {
  prefixes: [],
  getPathFromState: addressOf,
  getStateFromPath: (address) => stateAt(address, !!stores.userStore.info?.token),
};

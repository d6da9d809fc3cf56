import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { config } from '#/core/settings/config';

export type { NetInfoState };

/** The production host even while testers use another: it is the one that answers everywhere. */
const PROBE_ADDRESS = config.apiBase.replace(/^(\w+:\/\/[^/]+).*$/, '$1/generate_204');

let isConfigured = false;

function source() {
  if (!isConfigured) {
    isConfigured = true;
    NetInfo.configure({
      // Android judges by hosts of its own choice, which a network may block while the service answers.
      useNativeReachability: false,
      reachabilityUrl: PROBE_ADDRESS,
      reachabilityTest: async ({ status }) => status === 204,
      reachabilityLongTimeout: 300_000,
      reachabilityShortTimeout: 30_000,
      reachabilityRequestTimeout: 5_000,
    });
  }
  return NetInfo;
}

/** The network as the system sees it. On Android nothing may ask before the privacy consent. */
export const network = {
  current: () => source().fetch(),
  /** Tells the present state, then every change. */
  onChange: (listener: (state: NetInfoState) => void) => source().addEventListener(listener),
};

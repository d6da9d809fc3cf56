import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export type { NetInfoState };

/** The network as the system sees it. On Android nothing may ask before the privacy consent. */
export const network = {
  current: () => NetInfo.fetch(),
  /** Tells the present state, then every change. */
  onChange: (listener: (state: NetInfoState) => void) => NetInfo.addEventListener(listener),
};

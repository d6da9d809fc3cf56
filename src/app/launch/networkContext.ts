import type { NetInfoState } from '#/core/network';

/** What crash reports say of the network. */
export const networkContext = ({
  type,
  isConnected,
  isInternetReachable,
  details,
}: NetInfoState) => ({
  type,
  is_connected: isConnected,
  is_internet_reachable: isInternetReachable,
  cellular_generation:
    details && 'cellularGeneration' in details ? details.cellularGeneration : null,
  is_connection_expensive: details?.isConnectionExpensive ?? null,
});

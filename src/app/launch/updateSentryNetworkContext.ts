import { crashReporter } from '#/core/crashes/crashReporter';
import type { NetInfoState } from '#/core/device/network';

/** What crash reports say of the network, also those of a reporter that starts later. */
export const updateSentryNetworkContext = ({
  type,
  isConnected,
  isInternetReachable,
  details,
}: NetInfoState) =>
  crashReporter.setContext('network', {
    type,
    is_connected: isConnected,
    is_internet_reachable: isInternetReachable,
    cellular_generation:
      details && 'cellularGeneration' in details ? details.cellularGeneration : null,
    is_connection_expensive: details?.isConnectionExpensive ?? null,
  });

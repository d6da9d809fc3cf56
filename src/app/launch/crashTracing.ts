import { reactNavigationIntegration, wrap } from '@sentry/react-native';

const navigation = reactNavigationIntegration({ enableTimeToInitialDisplay: true });

/** How long screens take to show, and what was touched before a crash. */
export const crashTracing = {
  integrations: [navigation],
  /** @param container the navigation container's reference, once it is ready */
  watchNavigation: (container: unknown) => navigation.registerNavigationContainer(container),
  watchRoot: wrap,
};

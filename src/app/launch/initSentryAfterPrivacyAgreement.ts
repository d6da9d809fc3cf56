import {
  addBreadcrumb,
  captureException,
  captureMessage,
  init,
  mobileReplayIntegration,
  setContext,
  setTag,
  setUser,
} from '@sentry/react-native';
import { crashReporter } from '#/core/crashes/crashReporter';
import { config } from '#/core/settings/config';
import { crashTracing } from './crashTracing';

/** Once in a process; on Android only after the privacy consent. */
export function initSentryAfterPrivacyAgreement() {
  if (crashReporter.isAttached || !config.crashReportAddress) return;
  init({
    dsn: config.crashReportAddress,
    sendDefaultPii: false,
    tracesSampleRate: 0.01,
    profilesSampleRate: 0.05,
    replaysSessionSampleRate: 0.01,
    replaysOnErrorSampleRate: 0.1,
    integrations: [
      mobileReplayIntegration({ maskAllText: true, maskAllImages: true, maskAllVectors: true }),
      ...crashTracing.integrations,
    ],
  });
  crashReporter.attach({
    captureMessage,
    captureException,
    addBreadcrumb,
    setTag,
    setContext,
    setUser,
  });
}

import { config } from '#/core/config';
import { crashReporter } from '#/core/crashReporter';

let hasStarted = false;

/** The library is large, so the app doesn't wait for it. */
export async function initSentryAfterPrivacyAgreement() {
  if (hasStarted || !config.crashReportAddress) return;
  hasStarted = true;
  try {
    const browser = await import('@sentry/browser');
    browser.init({
      dsn: config.crashReportAddress,
      sendDefaultPii: false,
      tracesSampleRate: 0.01,
      replaysSessionSampleRate: 0.01,
      replaysOnErrorSampleRate: 0.1,
      integrations: [
        browser.browserTracingIntegration(),
        browser.replayIntegration({ maskAllText: true, blockAllMedia: true }),
      ],
    });
    crashReporter.attach(browser);
  } catch {
    // Offline: the next start fetches it.
    hasStarted = false;
  }
}

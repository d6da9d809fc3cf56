import { clock } from '#/core/clock';
import { config } from '#/core/config';
import { crashReporter } from '#/core/crashReporter';

/** Time for the first page to come up. */
const HEAD_START = 5_000;

async function load() {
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
  return browser;
}

let loading: ReturnType<typeof load> | undefined;

/** Answers nothing when the library can't be fetched; the next report tries again. */
const reporter = () => {
  loading ??= load();
  return loading.catch(() => {
    loading = undefined;
  });
};

/** The library is a third as large as the whole start: only what there is to report fetches it sooner. */
export function initSentryAfterPrivacyAgreement() {
  if (crashReporter.isAttached || !config.crashReportAddress) return;
  crashReporter.attach({
    captureException: async (error) => (await reporter())?.captureException(error),
    captureMessage: async (text, message) => (await reporter())?.captureMessage(text, message),
  });
  clock.after(HEAD_START, reporter);
}

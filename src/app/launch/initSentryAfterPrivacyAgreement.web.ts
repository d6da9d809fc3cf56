import { crashReporter } from '#/core/crashes/crashReporter';
import { config } from '#/core/settings/config';
import { afterScrolling } from '#/core/time/afterScrolling';

/** Time for the first page to come up. */
const HEAD_START = 5_000;

/** What traces or records a session slows its pages down, so it only runs in those that are drawn. */
const isDrawn = (share: number) => Math.random() < share;

async function load() {
  const browser = await import('@sentry/browser');
  const isTraced = isDrawn(0.01);
  const isRecorded = isDrawn(0.1);
  browser.init({
    dsn: config.crashReportAddress,
    sendDefaultPii: false,
    tracesSampleRate: Number(isTraced),
    // One recording in ten is sent whole, which makes 0.01 of all sessions. The others wait for an error.
    replaysSessionSampleRate: 0.1,
    replaysOnErrorSampleRate: 1,
    integrations: [
      ...(isTraced ? [browser.browserTracingIntegration()] : []),
      ...(isRecorded
        ? [browser.replayIntegration({ maskAllText: true, blockAllMedia: true })]
        : []),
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
  afterScrolling(HEAD_START, reporter);
}

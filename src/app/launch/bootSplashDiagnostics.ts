import { type CrashLevel, crashReporter } from '#/core/crashes/crashReporter';
import { errorText } from '#/core/text/errorText';
import { randomId } from '#/core/text/randomId';
import { clock } from '#/core/time/clock';

type Details = Record<string, unknown>;

const CLOSE_TIMEOUT = 10_000;
const NOT_STARTED = {
  id: '',
  source: 'app_start',
  stage: 'not_started',
  startedAt: 0,
  stageStartedAt: 0,
  isTimedOut: false,
  isCompleted: false,
};

const elapsedSince = (time: number) => (time ? clock.now() - time : 0);

/**
 * Follows a launch until its splash is gone. A splash that stays leaves the student in front of a frozen
 * picture, so after ten seconds that is reported and `onTimeout` may force it away.
 */
export function createBootSplashDiagnostics(getRuntime: () => Details, onTimeout?: () => void) {
  let launch = { ...NOT_STARTED };
  let cancelTimeout = () => {};

  const context = (extra: Details = {}): Details => ({
    launch_id: launch.id,
    source: launch.source,
    stage: launch.stage,
    elapsed_ms: elapsedSince(launch.startedAt),
    stage_elapsed_ms: elapsedSince(launch.stageStartedAt),
    ...getRuntime(),
    ...extra,
  });

  const report = (message: string, level: CrashLevel, extra: Details) =>
    crashReporter.captureMessage(message, {
      level,
      tags: {
        'launch.id': launch.id,
        'launch.source': launch.source,
        'launch.stage': launch.stage,
      },
      contexts: { boot_splash_launch: context(extra) },
    });

  function enterStage(stage: string, extra?: Details) {
    launch.stage = stage;
    launch.stageStartedAt = clock.now();
    crashReporter.setTag('launch.stage', stage);
    crashReporter.addBreadcrumb({
      category: 'app.launch',
      level: 'info',
      message: stage,
      data: context(extra),
    });
  }

  function handleTimeout() {
    launch.isTimedOut = true;
    report('boot_splash_close_timeout', 'warning', { timeout_ms: CLOSE_TIMEOUT });
    onTimeout?.();
  }

  const tracker = {
    start() {
      if (launch.startedAt || launch.isCompleted) return;
      launch.startedAt = clock.now();
      launch.id = randomId();
      crashReporter.setTag('launch.id', launch.id);
      crashReporter.setTag('launch.source', launch.source);
      enterStage('launch_started');
      cancelTimeout = clock.after(CLOSE_TIMEOUT, handleTimeout);
    },

    restart() {
      cancelTimeout();
      launch = { ...NOT_STARTED };
      tracker.start();
    },

    recordStage(stage: string, extra?: Details) {
      tracker.start();
      if (!launch.isCompleted) enterStage(stage, extra);
    },

    /** The tap on a push may reach the app after its splash is gone. */
    markPushLaunch(channel: string, extra: Details = {}) {
      tracker.start();
      launch.source = 'push';
      crashReporter.setTag('launch.source', launch.source);
      crashReporter.addBreadcrumb({
        category: 'app.push',
        level: 'info',
        message: 'push_click_received_in_js',
        data: context({ channel, ...extra }),
      });
    },

    complete(closeReason: string) {
      if (launch.isCompleted) return;
      const details = { close_reason: closeReason };
      tracker.recordStage('boot_splash_hidden', details);
      launch.isCompleted = true;
      cancelTimeout();
      if (launch.isTimedOut) report('boot_splash_closed_after_timeout', 'info', details);
    },

    recordHideFailure(closeReason: string, error: unknown) {
      const details = { close_reason: closeReason };
      const error_message = errorText(error);
      tracker.recordStage('boot_splash_hide_failed', { ...details, error_message });
      report('boot_splash_hide_failed', 'error', details);
    },
  };
  return tracker;
}

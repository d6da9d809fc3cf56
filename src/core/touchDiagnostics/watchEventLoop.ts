import { clock } from '#/core/time/clock';
import { records } from './records';
import { reportTouchDiagnostics } from './reportTouchDiagnostics';

export const BEAT = 1000;
const LONG_TASK = 5000;
/** More than that is a phone that slept. */
const LONGEST_LAG = 60_000;
const QUIET_AFTER_START = 5000;
/** Without a touch nobody has felt it. */
const TOUCH_WINDOW = 15_000;
const REPORT_INTERVAL = 300_000;

function beat() {
  const now = clock.now();
  const { loop, appState, activeSince, pageTouches } = records;
  const lag = now - loop.nextBeatAt;
  loop.lastBeatAt = now;
  loop.lastLag = lag;
  loop.nextBeatAt = now + BEAT;

  if (appState !== 'active' || now - activeSince < QUIET_AFTER_START) return;
  if (lag < LONG_TASK || lag > LONGEST_LAG || now - pageTouches.at > TOUCH_WINDOW) return;
  loop.maxLag = Math.max(loop.maxLag, lag);
  loop.longTaskCount += 1;
  loop.lastLongTaskAt = now;
  if (now - loop.reportedAt < REPORT_INTERVAL) return;
  loop.reportedAt = now;
  reportTouchDiagnostics('js_event_loop_lag', { lag });
}

/** Measures how late a timer comes while other work holds the thread. The answer ends it. */
export function watchEventLoop(): () => void {
  records.loop.nextBeatAt = clock.now() + BEAT;
  return clock.every(BEAT, beat);
}

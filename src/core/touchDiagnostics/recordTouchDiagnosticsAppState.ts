import { clock } from '#/core/time/clock';
import { records } from './records';
import { BEAT } from './watchEventLoop';

export function recordTouchDiagnosticsAppState(state: string): void {
  const now = clock.now();
  records.appStates.add({ at: now, previousState: records.appState, state });
  records.appState = state;
  if (state !== 'active') return;
  records.activeSince = now;
  // The system stops the timers of an app in the background: that is no lag.
  records.loop.nextBeatAt = now + BEAT;
}

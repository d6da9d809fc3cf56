/*
 * Sends a snapshot to the crash reporter as a warning. Both the recovery from lost touches and the
 * event loop watch report through it.
 */
import { crashReporter } from '#/core/crashes/crashReporter';
import { getTouchDiagnosticsSnapshot } from './getTouchDiagnosticsSnapshot';

export function reportTouchDiagnostics(reason: string, extra: Record<string, unknown> = {}): void {
  // Building the snapshot is inside the `try` too, since it reads many stores and a failure there
  // must not stop the caller.
  try {
    const snapshot = getTouchDiagnosticsSnapshot(reason, extra);
    crashReporter.captureMessage(`touch_probe:${reason || 'unknown'}`, {
      level: 'warning',
      tags: {
        'touch_probe.reason': reason,
        'touch_probe.route': snapshot.routeName,
        'touch_probe.global_show_modal': String(snapshot.globalShowModal),
        'touch_probe.known_overlay': String(snapshot.knownVisibleGlobalOverlay),
      },
      fingerprint: ['touch_probe', reason || 'unknown'],
      contexts: { touch_probe: snapshot },
    });
  } catch {
    // The repair that follows a report matters more.
  }
}

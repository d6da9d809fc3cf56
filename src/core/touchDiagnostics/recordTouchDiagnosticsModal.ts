/*
 * Keeps the last known visibility of each named layer and logs only changes, with the route they
 * happened on.
 */
import { clock } from '#/core/time/clock';
import { records } from './records';

/** A layer tells when it comes and goes. */
export function recordTouchDiagnosticsModal(
  name: string,
  visible: boolean,
  detail: Record<string, unknown> = {},
  source = 'manual',
): void {
  // A name not heard of before counts as hidden, so a first report of false logs nothing.
  const wasVisible = records.visibility.get(name) ?? false;
  records.visibility.set(name, visible);
  if (visible === wasVisible) return;
  records.modals.add({
    at: clock.now(),
    name,
    visible,
    routeName: records.routes.last?.routeName ?? '',
    source,
    ...(Object.keys(detail).length > 0 && { detail }),
  });
}

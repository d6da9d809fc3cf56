import { requestWatch } from '#/api/client/requestWatch';
import { apiHostReady } from '#/core/settings/apiHostReady';
import { isTesting } from '#/core/settings/globals';
import { clock } from '#/core/time/clock';
import { readable } from './readable';
import { records } from './records';

/**
 * Writes down requests and console lines for the tools, as long as the app runs. It begins the moment the server
 * is known, before the launch's own requests.
 */
export async function watch(): Promise<void> {
  await apiHostReady;
  if (!isTesting()) return;

  requestWatch.tell = ({ url, body, startedAt }, { answer, error }) =>
    records.requests.add({
      at: startedAt,
      url,
      body,
      durationMs: clock.now() - startedAt,
      status: answer?.status,
      answer: answer ? answer.data : error,
    });

  for (const level of ['log', 'info', 'warn', 'error'] as const) {
    const write = console[level];
    console[level] = (...parts: unknown[]) => {
      records.lines.add({ at: clock.now(), level, text: parts.map(readable).join(' ') });
      write.apply(console, parts);
    };
  }
}

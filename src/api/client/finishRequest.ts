/*
 * Closes the books on a request. `finishRequest` tells the watcher, measures the time and decides
 * whether to report; `captureSlowRequest` then builds the warning, with a coarse label from
 * `getDurationBucket`. A failure is reported only if it was slow as well.
 */
import { isAxiosError } from 'axios';
import { crashReporter } from '#/core/crashes/crashReporter';
import { errorText } from '#/core/text/errorText';
import { clock } from '#/core/time/clock';
import { isRecord } from '#/core/values/isRecord';
import { isTimeout } from './getErrorMessage';
import { type Outcome, requestWatch, type SentRequest } from './requestWatch';

const METHOD = 'POST';
const SLOW_MS = 3000;
/** Analytics records go out in the background: no student waits for them. */
const UNWATCHED_PATH = '/api/behavior/user';

/**
 * A timeout outranks the measured time. The lowest bucket needs no lower bound because
 * `finishRequest` stops anything under 3000 ms: 4999 gives '3-5s', 5000 gives '5-10s' and 30000
 * gives '30s+'.
 */
function getDurationBucket(durationMs: number, error: unknown): string {
  if (isTimeout(error) || /timeout/i.test(errorText(error))) return 'timeout';
  if (durationMs < 5000) return '3-5s';
  if (durationMs < 10_000) return '5-10s';
  return durationMs < 30_000 ? '10-30s' : '30s+';
}

function captureSlowRequest(
  { url, requestId }: SentRequest,
  durationMs: number,
  { error, answer = isAxiosError<unknown>(error) ? error.response : undefined }: Outcome,
) {
  const bucket = getDurationBucket(durationMs, error);
  // The body may be text or absent, as when no answer came; the empty record then leaves code and
  // message undefined.
  const envelope = isRecord(answer?.data) ? answer.data : {};
  crashReporter.captureMessage('slow_http_request', {
    level: 'warning',
    tags: {
      'http.method': METHOD,
      'http.endpoint': url,
      'http.status_code': String(answer?.status ?? 'unknown'),
      'http.duration_bucket': bucket,
    },
    contexts: {
      slow_http_request: {
        method: METHOD,
        url,
        request_id: requestId,
        duration_ms: durationMs,
        duration_bucket: bucket,
        status_code: answer?.status,
        error_code: isAxiosError(error) ? error.code : undefined,
        error_message: error === undefined ? undefined : errorText(error),
        response_code: envelope.code,
        response_message: envelope.message,
      },
    },
  });
}

/** Tells the crash reporter of requests that kept a student waiting. */
export function finishRequest(request: SentRequest, outcome: Outcome) {
  // Stands before the early return so that the watcher, if one is set, also hears of quick and
  // unwatched requests.
  requestWatch.tell?.(request, outcome);
  const durationMs = clock.now() - request.startedAt;
  if (durationMs < SLOW_MS || request.url.includes(UNWATCHED_PATH)) return;
  captureSlowRequest(request, durationMs, outcome);
}

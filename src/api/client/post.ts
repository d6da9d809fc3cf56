import qs from 'qs';
import type { ApiResponse, Fields } from '#/api/types';
import { globals } from '#/core/settings/globals';
import { randomId } from '#/core/text/randomId';
import { clock } from '#/core/time/clock';
import { isRecord } from '#/core/values/isRecord';
import { NO_REPLY } from '../noReply';
import { awardPoints } from './awardPoints';
import { finishRequest } from './finishRequest';
import { getErrorMessage } from './getErrorMessage';
import { _getUserInfo } from './getUserInfo';
import { http } from './http';
import { identityHeaders } from './identityHeaders';
import { makeSign } from './makeSign';
import { withNumericCode } from './withNumericCode';

async function send<T>(url: string, body: string, headers: Fields) {
  const request = { url, body, requestId: randomId(), startedAt: clock.now() };
  try {
    const answer = await http.post<ApiResponse<T>>(url, body, {
      headers: { ...headers, 'X-Request-ID': request.requestId },
    });
    finishRequest(request, { answer });
    return answer;
  } catch (error) {
    finishRequest(request, { error });
    throw error;
  }
}

/** The server's answer word for word, also where it writes the code as text. */
export async function postAsIs<T>(
  path: string,
  params: Fields = {},
  headers: Fields = {},
  absolute = false,
): Promise<ApiResponse<T>> {
  const failure = (message: string) => ({ code: NO_REPLY, message, data: {} as T });
  try {
    const user = await _getUserInfo();
    const { status, data: envelope } = await send<T>(
      absolute ? path : globals.API_HOST + path,
      qs.stringify({ sign: makeSign(params), timestamp: clock.now(), ...params }),
      { ...identityHeaders(user), ...headers },
    );
    // Someone else may have answered: a hotel's network sends its login page for everything.
    if (status !== 200 || !isRecord(envelope)) return failure('接口超时');
    awardPoints(envelope);
    return envelope;
  } catch (error) {
    return failure(getErrorMessage(error));
  }
}

/** Sends a signed request. It never fails: what went wrong stands in the answer's `message`. */
export const post = async <T>(...request: Parameters<typeof postAsIs>): Promise<ApiResponse<T>> =>
  withNumericCode(await postAsIs<T>(...request));

import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { config } from '#/core/settings/config';

/** The record host stays the same when the app changes its API host. */
export const postToRecordHost = <T>(path: string, params?: Fields, headers?: Fields) =>
  post<T>(config.recordHost + path, params, headers, true);

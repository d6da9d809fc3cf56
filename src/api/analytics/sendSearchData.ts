import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { getOriginHeaders } from './analyticsHeaders';
import { gated } from './canSendAnalytics';

/** Logs what a student searched for, or which result was opened. */
export const sendSearchData = gated(async (record: Fields): Promise<undefined> => {
  await post('v1/serach/appSearchRecord', { ...record }, getOriginHeaders());
});

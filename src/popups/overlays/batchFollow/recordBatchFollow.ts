/*
 * Records a click of the batch-follow type, with the current page's id and the caller's text.
 */
import { ClickTypes } from '#/api/analytics';
import { getCurrentPageId } from '#/navigation/pageIds';
import { recordPageClick } from '#/navigation/share/recordPageClick';

export const recordBatchFollow = (module_name: string) =>
  recordPageClick({ page: getCurrentPageId(), module_name }, ClickTypes.BatchFollowModal);

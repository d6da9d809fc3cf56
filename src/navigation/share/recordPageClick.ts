import { EventTypes, sendAnylysisData } from '#/api/analytics';
import type { SharePageInfo } from './ShareParams';

/** Records a click with all that its page tells of itself. Pages without an id record nothing. */
export function recordPageClick(
  pageInfo: SharePageInfo | undefined,
  button_id: number | undefined,
): void {
  const page = pageInfo?.page;
  if (!page) return;
  void sendAnylysisData({ ...pageInfo, page, type: EventTypes.ButtonEvent, button_id });
}

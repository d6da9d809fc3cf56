import type { Id } from '#/api/catalogue/Id';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';

/** A tap on a programme's row, on a university's page or in its list. */
export function openProgramme(id: Id, button_id: number, postAnalyticsData: PostRecord) {
  postAnalyticsData({ button_id, related_id: id, module_name: 'b版本' });
  newRouteTo(addressTo('major', { id }));
}

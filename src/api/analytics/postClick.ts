import type { ClickFields, PageFields } from './AnalyticsEvent';
import { sendAnylysisData } from './sendAnylysisData';

/** Records a click or another event, with the page's fields apart from those of the tapped item. */
export const postClick = (
  type: number,
  page: number | undefined,
  pageFields: PageFields = {},
  button_id: number | null = null,
  clickFields: ClickFields = {},
) =>
  // Callers pass whole page records, so the fields are picked; their order is the request's.
  sendAnylysisData({
    type,
    page,
    button_id,
    related_id: clickFields.related_id,
    university: clickFields.university,
    country: clickFields.country,
    major: clickFields.major,
    classes: clickFields.classes,
    f_classes: pageFields.f_classes,
    f_country: pageFields.f_country,
    f_major: pageFields.f_major,
    f_related_id: pageFields.f_related_id,
    f_university: pageFields.f_university,
    position_id: clickFields.position_id,
    module_name: pageFields.module_name,
    scroll_top: pageFields.scroll_top,
    content_height: pageFields.content_height,
    anchor_name: pageFields.anchor_name,
    init_y: pageFields.init_y,
    browse_progress: pageFields.browse_progress,
    browsing_time: pageFields.browsing_time,
    playback_time: pageFields.playback_time,
    playback_progress: pageFields.playback_progress,
    in_time: undefined,
    abtest: clickFields.abtest,
  });

import { EventTypes, PageNames, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';

/** A tap on the home page. `module_name` says on which part of it, `button_id` is one of `ClickTypes`. */
export const recordTap = (module_name: string, button_id: number, related_id?: Id | null) =>
  void postClick(EventTypes.ButtonEvent, PageNames.Home, { module_name }, button_id, {
    related_id,
  });

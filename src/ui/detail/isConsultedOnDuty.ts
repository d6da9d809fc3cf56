import type { Id } from '#/api/catalogue/Id';
import { shouldShowOnlineConsult } from './shouldShowOnlineConsult';

/** Stands for whoever is on duty. */
const ANY_ADVISER = 16800;

/** Whether a page leads to whoever is on duty, and not to this consultant. */
export const isConsultedOnDuty = (adviser?: { id?: Id | null } | null) =>
  Number(adviser?.id) === ANY_ADVISER || shouldShowOnlineConsult();

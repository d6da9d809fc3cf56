/*
 * Joins the share prefix, asked for at each call, with an id.
 */
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';

export const collegePageUrl = (id: Id) => `${ShareUrlPrefix()}/college/${id}`;

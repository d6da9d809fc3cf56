import { contentUrl } from '#/core/addresses/contentUrl';

/** The address of one of the pictures that the consultants' pages are drawn with. */
export const artwork = (name: string) => contentUrl(`orv-app/adviser/${name}.png`);

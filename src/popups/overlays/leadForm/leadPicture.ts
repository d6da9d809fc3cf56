import { contentUrl } from '#/core/addresses/contentUrl';

/** The form's own pictures, by name. */
export const leadPicture = (name: string) => ({
  uri: contentUrl(`app/appoint-consult/${name}.png`),
});

import { config } from '#/core/settings/config';

/** Address of a picture or page on the content host. */
export const contentUrl = (path: string) => `${config.contentHost}/${path.replace(/^\/+/, '')}`;

/** The agreement pages change without a release, so each view asks for them anew. */
export const legalPageUrl = (page: 'agreement' | 'privacy') =>
  `${contentUrl(`${page}.html`)}?t=${Date.now()}`;

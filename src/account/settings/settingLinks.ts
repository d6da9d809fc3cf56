import { ShareUrlPrefix } from '#/api/clientConfig';
import type { BaseConfig } from '#/api/records/app';
import { contentUrl } from '#/core/addresses/contentUrl';
import { globals } from '#/core/settings/globals';

type Links = BaseConfig['html'];

export const aboutUrl = (links: Links): string =>
  links['setup-about']?.url || `${ShareUrlPrefix()}/about`;

/** With whom data is shared. The server's own link stays as it is. */
export const sharedListUrl = (links: Links): string =>
  links['third-party-shared-list-url'] ||
  `${contentUrl('third_party_shared_list.html')}?t=${globals.CACHE_TIME}`;

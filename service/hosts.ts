import { existsSync } from 'node:fs';

// The same settings as the app's; what is read first holds.
for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file);

export { PORTS } from './ports.ts';

/** The address of a picture or file on the content host; `picture.ts` says which pictures there are. */
export const contentUrl = (path: string) =>
  encodeURI(`${process.env.EXPO_PUBLIC_CONTENT_HOST}/${path}`);

/** The address of one of the service's own web pages. */
export const pageUrl = (path: string) => `${process.env.EXPO_PUBLIC_WEB_HOST}/${path}`;

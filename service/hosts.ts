import { existsSync } from 'node:fs';

// The same settings as the app's; what is read first holds.
for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file);

/** Where the local service listens. `.env` names the same addresses. */
export const PORTS = {
  /** API, content and pictures. */
  api: 4100,
  /** Analytics, promotion and device records. */
  record: 4101,
  /** The service's own web pages. */
  pages: 4102,
  /** The rest of the world: pages that the app must not trust. */
  outside: 4103,
  /** The cloud store for recordings. */
  objectStore: 4104,
  /** The exported web app, for the browser tests. */
  app: 4110,
} as const;

/** The address of a picture or file on the content host; `picture.ts` says which pictures there are. */
export const contentUrl = (path: string) =>
  encodeURI(`${process.env.EXPO_PUBLIC_CONTENT_HOST}/${path}`);

/** The address of one of the service's own web pages. */
export const pageUrl = (path: string) => `${process.env.EXPO_PUBLIC_WEB_HOST}/${path}`;

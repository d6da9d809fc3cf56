/**
 * Where the local service listens. `.env` names the same addresses. They stand apart from `hosts.ts`, which loads
 * the settings: `npm start` must leave that to Expo, or an edit of `.env` would have no effect.
 */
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

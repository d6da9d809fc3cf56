/** Where the local service listens. `.env` names the same addresses. */
export const PORTS = {
  /** API, content and pictures. */
  api: 4100,
  /** The exported web app, for the browser tests. */
  app: 4110,
} as const;

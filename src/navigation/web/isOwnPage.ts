import { config } from '#/core/settings/config';
import { originOf, webAddress } from './webAddress';

const LOOPBACK = /^(localhost|127\.0\.0\.1|\[::1\])$/;

/** The hosts of the service's web pages, those of the test environment among them. */
const ownWebHosts = [
  config.webHost,
  config.testWebHost,
  config.pointsHost,
  config.shareHost,
  config.testShareHost,
];

/**
 * Without encryption anybody on the way could speak for the service, so only a local one may do without: on
 * this device or, in a developer's build, on the computer that the settings name.
 */
export const ownOrigins: ReadonlySet<string> = new Set(
  ownWebHosts.flatMap((prefix) => {
    const url = webAddress(prefix);
    if (!url) return [];
    const isLocal = LOOPBACK.test(url.hostname) && url.port !== '';
    const isDevelopers = __DEV__ && url.protocol === 'http:';
    return [`https://${url.host}`, ...(isLocal || isDevelopers ? [`http://${url.host}`] : [])];
  }),
);

/** The service's own pages may ask the app for things and learn who is signed in. */
export const isOwnPage = (address: string): boolean => ownOrigins.has(originOf(address));

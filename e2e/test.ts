import { randomUUID } from 'node:crypto';
import { test as base, type Page } from '@playwright/test';
import { PORTS } from '../service/hosts.ts';
import type { LoggedRequest } from '../service/requests/requestLog.ts';
import type { Switch } from '../service/requests/switches.ts';

/** Its last digit puts a guest into group "a", who sees no ad before the login. */
const DEVICE = { name: 'browserDeviceId', value: 'test-1' };
const SERVICE = `http://localhost:${PORTS.api}`;

type Options = {
  /** What the device keeps from earlier use of the app, by the names of `appStorage`. */
  stored: Record<string, unknown>;
};

type Fixtures = {
  /** The local service, which keeps a request log and switches for each test. */
  service: {
    /** What the app has sent, oldest first: to one path, or all. */
    requests(path?: string): Promise<LoggedRequest[]>;
    /** Changes the answers of a path, "*" for all, until the test ends. */
    change(path: string, change: Switch): Promise<void>;
  };
};

export const test = base.extend<Options & Fixtures>({
  stored: [{}, { option: true }],

  storageState: async ({ stored, baseURL: origin = '' }, use) => {
    const localStorage = Object.entries(stored).map(([name, value]) => ({
      name,
      value: JSON.stringify({ value }),
    }));
    await use({ cookies: [], origins: [{ origin, localStorage: [DEVICE, ...localStorage] }] });
  },

  /** The name by which the service knows the test. */
  extraHTTPHeaders: async ({ extraHTTPHeaders }, use) =>
    use({ ...extraHTTPHeaders, 'x-test': randomUUID() }),

  service: async ({ request }, use) => {
    await use({
      async requests(path) {
        const answer = await request.get(`${SERVICE}/__requests`, { params: path ? { path } : {} });
        return answer.json();
      },
      async change(path, change) {
        await request.put(`${SERVICE}/__switches/${path}`, { data: change });
      },
    });
    await request.delete(`${SERVICE}/__switches`);
  },
});

/** A tab of the bar at the bottom; pages have tabs of their own. */
export const bottomTab = (page: Page, name: string) =>
  page
    .getByRole('tablist', { name: '主菜单', includeHidden: true })
    .getByRole('tab', { name, exact: true, includeHidden: true });

export { expect } from '@playwright/test';

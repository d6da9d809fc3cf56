import type { Family } from '../family.ts';
import { pageUrl } from '../hosts.ts';

/** Prompts after repeated visits: the second for guests, the others by the server's rules. */
const MISSIONS = [
  { id: 2, status: 1, work_object: 3, num: 3 },
  { id: 32, status: 1, work_object: 4, num: 3 },
  { id: 33, status: 1, work_object: 5, num: 8 },
];

/** How the app starts, and what the server switches. */
export const app: Family = {
  'v1/app/config': () => ({
    config: { 'login-setup': 1, 'show-wenjuan': 1 },
    html: {
      'setup-about': { url: pageUrl('about') },
      'clockin-url': pageUrl('mission'),
      'third-party-shared-list-url': pageUrl('third_party_shared_list.html'),
      'app-permission-list-url': pageUrl('app_permission_list.html'),
    },
    abtest: {},
    t: '20261226',
    // 1 would put a mask over the whole app until a device has told its stage.
    user_portrait: 0,
  }),

  /** Nothing, so that no ad lies over what students and tests want to see; both have pictures in `ads/`. */
  'v1/app/popup_new': () => null,
  'v1/app/ads/landing': () => [],
  'app/v2/newerPop/check': () => ({ show_pop: 0, guide_type: 'plan', show_reason: '' }),

  /** A browser test that names itself meets no mission unless it asks for one. */
  'v1/setting/baseSetting': ({ headers }) => ({
    minProgramShare: true,
    share_award: { information: '5' },
    market: headers.has('x-test') ? [] : MISSIONS,
  }),

  'v1/app/cid/update': () => ({}),
};

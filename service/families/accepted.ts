import type { Family } from '../family.ts';

const PATHS = [
  'ad/attribute',
  'ad/deepView',
  'app/front/adviser/agreeAppointment',
  'app/newerPop/wake',
  'article/unlike',
  'integral/checkdata',
  'market/app/addRecord',
  'v1/app/msgno',
  'v1/search/record',
  'v1/serach/appSearchRecord',
  'v1/user/feedBackCli',
];

/** Reports that nobody reads again: the app wants to know that they came. */
export const accepted: Family = Object.fromEntries(PATHS.map((path) => [path, () => ({})]));

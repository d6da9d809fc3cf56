import type { Family } from '../family.ts';

export const app: Family = {
  'v1/app/config': () => ({ config: { 'login-setup': 1 }, html: {}, abtest: {}, t: '20261226' }),
};

import type { UserInfo } from './types';

/** Whether the student has signed a service contract. The flag comes as a number, a text or a boolean. */
export const isSignedClient = (info?: Pick<UserInfo, 'isign'> | null) =>
  Boolean(Number(info?.isign));

import { crashReporter } from '#/core/crashes/crashReporter';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { isDetailPage } from '#/navigation/pageInfo';
import type { UserInfo } from '../types';

type LoginEnd = {
  /** Where the login leads. */
  target?: string;
  /** Of whoever asked for the login. */
  callBack?: (() => unknown) | null;
  /** Tells the server on which phone it reaches the student. */
  report?: () => unknown;
  closeAuthPage?: () => void;
};

/** The last step of every way to log in, before the student is led on: the whole app learns of it. */
export function finishLogin(
  record: UserInfo,
  { target = '', callBack, report, closeAuthPage }: LoginEnd = {},
): void {
  // The student is signed in at once. What the store asks the server then takes seconds.
  stores.userStore
    .updateUser(record, true, isDetailPage(target))
    .catch(crashReporter.captureException);
  report?.();
  closeAuthPage?.();
  // Whatever goes wrong in there, the student is signed in.
  (async () => callBack?.())().catch(crashReporter.captureException);
  events.emit('eventEmitter', { type: 'login', payload: record });
}

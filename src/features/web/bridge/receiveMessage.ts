import { isRecord } from '#/core/values/isRecord';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import type { PageToAppMessage } from './PageToAppMessage';
import { HISTORY_CHANGED } from './pageScripts';

/** Answers the page that asked, and no other. */
export type Reply = (msgType: string, payload?: unknown) => void;

/** What a screen does for its page, by the request's `route` or `type`. */
export type Actions = Record<string, (request: PageToAppMessage, reply: Reply) => unknown>;

/** The action of a name. Names that every object has are none. */
export const actionFor = (actions: Actions, name = '') =>
  Object.hasOwn(actions, name) ? actions[name] : undefined;

type Screen = {
  actions: Actions;
  /** What pages of others may ask for, too. */
  openActions?: Actions;
  reply: (origin: string) => Reply;
  /** Told when a request of the service's own page can't be read or done. */
  onFailure?: () => void;
};

/** Does what a page asks for, if it comes from one that may ask. */
export async function receiveMessage(
  text: string,
  origin: string,
  { actions, openActions = {}, reply, onFailure }: Screen,
): Promise<void> {
  if (text === HISTORY_CHANGED) return;
  const isOwn = isOwnPage(origin);
  try {
    const request: PageToAppMessage = JSON.parse(text);
    if (!isRecord(request)) return;
    const action =
      actionFor(openActions, request.route) ??
      (isOwn ? actionFor(actions, request.route) : undefined);
    await action?.(request, reply(origin));
  } catch {
    if (isOwn) onFailure?.();
  }
}

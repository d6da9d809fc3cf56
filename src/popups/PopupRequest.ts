import type { ReactNode } from 'react';

export type PopupCategory = 'system' | 'serviceInterrupt' | 'function' | 'activity';

export type PopupScope =
  | { type: 'global' }
  | { type: 'routeKey'; routeKey: string }
  | { type: 'routeName'; routeName: string };

/** The active route as the navigator knows it: `key` is one per screen instance. */
export type ActiveRoute = { key: string; name: string; params?: object };

/** Why a request left the queue. A caller of `dismiss` may give a reason of its own. */
export type RemovalReason =
  'replaced' | 'cancelled' | 'route-change' | 'expired' | 'blocked' | (string & {});

export type PopupRequest = {
  /** A second request with the same id replaces the first. */
  id: string;
  type: string;
  category: PopupCategory;
  /** Larger first, within a category. */
  priority: number;
  scope: PopupScope;
  /** Requests with equal keys are one pop-up, whatever their ids. */
  dedupeKey?: string;
  payload?: Record<string, unknown>;
  canShow?: () => boolean | undefined;
  canShowOnRoute?: (route: ActiveRoute | null) => boolean | undefined;
  /** The request went without the student closing it. */
  onDismiss?: (reason: RemovalReason) => void;
  /** The student closed the pop-up. */
  onClose?: () => void;
  expiresAt?: number;
  createdAt: number;
};

/** What callers file: the definition of the type fills in what is left out. */
export type NewPopup = Omit<PopupRequest, 'type' | 'category' | 'priority' | 'createdAt'> &
  Partial<Pick<PopupRequest, 'category' | 'priority' | 'createdAt'>>;

export type PopupDefinition = {
  category: PopupCategory;
  priority: number;
  render(popup: {
    request: PopupRequest;
    payload: PopupRequest['payload'];
    close(): void;
  }): ReactNode;
};

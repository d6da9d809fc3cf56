import { makeAutoObservable, observableRef } from 'mobx';
import { crashReporter } from '#/core/crashes/crashReporter';
import { clock } from '#/core/time/clock';
import type {
  ActiveRoute,
  NewPopup,
  PopupDefinition,
  PopupRequest,
  RemovalReason,
} from './PopupRequest';
import { allows, byUrgency, isExpired, isScope, matchesRoute } from './popupRules';

/** A longer timer fires at once. */
const LONGEST_TIMER = 2 ** 31 - 1;

/**
 * Decides which app-wide pop-up is on screen: one at a time, by category, priority and age. It pauses
 * while full-screen layers are up. Callbacks run in the middle of its operations and may call it
 * again, so every operation first brings its own fields in order and calls back after.
 */
export class PopupSchedulerStore {
  currentRoute: ActiveRoute | null = null;
  requests: PopupRequest[] = [];
  activeId: string | null = null;
  blockers: string[] = [];
  popupDefinitions = new Map<string, PopupDefinition>();
  expiryTimers = new Map<string, () => void>();

  constructor() {
    makeAutoObservable(
      this,
      {
        currentRoute: observableRef,
        requests: observableRef,
        blockers: observableRef,
        popupDefinitions: false,
        expiryTimers: false,
      },
      { autoBind: true },
    );
  }

  get activePopup(): PopupRequest | null {
    return this.requests.find(({ id }) => id === this.activeId) ?? null;
  }

  get isBlocked(): boolean {
    return this.blockers.length > 0;
  }

  register(type: string, definition: PopupDefinition) {
    this.popupDefinitions.set(type, definition);
  }

  getDefinition(type: string): PopupDefinition | undefined {
    return this.popupDefinitions.get(type);
  }

  /** Answers the id under which the pop-up waits, or null when its type or scope is unknown. */
  show(type: string, request: NewPopup): string | null {
    const definition = this.getDefinition(type);
    if (!definition) return null;
    return this.enqueue({
      ...request,
      type,
      category: request.category ?? definition.category,
      priority: request.priority ?? definition.priority,
    });
  }

  enqueue(request: Omit<PopupRequest, 'createdAt'> & { createdAt?: number }): string | null {
    if (!isScope(request.scope)) return null;
    const { id, dedupeKey } = request;
    const active = this.activePopup;
    if (dedupeKey && active?.dedupeKey === dedupeKey) return active.id;

    const queued: PopupRequest = { ...request, createdAt: request.createdAt ?? clock.now() };
    const replaced = this.requests.filter(
      (other) => other.id === id || (!!dedupeKey && other.dedupeKey === dedupeKey),
    );
    for (const other of replaced) this.take(other);
    this.requests = [...this.requests, queued];
    for (const other of replaced) callBack(other.onDismiss, 'replaced');
    this.expireInTime(queued);
    this.scheduleNext();
    return id;
  }

  /** The student closed the pop-up. */
  close(id: string | null = this.activeId) {
    const request = this.requests.find((queued) => queued.id === id);
    if (!request) return;
    this.take(request);
    callBack(request.onClose);
    this.scheduleNext();
  }

  dismiss(id: string, reason: RemovalReason = 'route-change') {
    this.remove(
      this.requests.find((queued) => queued.id === id),
      reason,
    );
    this.scheduleNext();
  }

  clear(reason: RemovalReason = 'cancelled') {
    const { requests } = this;
    for (const request of requests) this.take(request);
    for (const request of requests) callBack(request.onDismiss, reason);
  }

  syncRoute(route: ActiveRoute | null | undefined) {
    this.currentRoute = route ?? null;
    for (const request of this.requests) {
      if (!matchesRoute(request.scope, this.currentRoute)) this.remove(request, 'route-change');
    }
    if (!allows(this.activePopup?.canShowOnRoute, this.currentRoute)) this.activeId = null;
    this.scheduleNext();
  }

  refresh() {
    this.scheduleNext();
  }

  setBlocked(blocker: string, blocked: boolean) {
    if (this.blockers.includes(blocker) === blocked) return;
    if (!blocked) {
      this.blockers = this.blockers.filter((name) => name !== blocker);
      if (!this.isBlocked) this.scheduleNext();
      return;
    }
    this.blockers = [...this.blockers, blocker];
    const active = this.activePopup;
    if (active && active.category !== 'system') this.dismiss(active.id, 'blocked');
  }

  clearBlockers() {
    if (!this.isBlocked) return;
    this.blockers = [];
    this.scheduleNext();
  }

  /** A pop-up on screen is never interrupted by a better one. */
  private scheduleNext() {
    if (this.activePopup) return;
    const now = clock.now();
    for (const request of this.requests) {
      if (isExpired(request, now)) this.remove(request, 'expired');
    }
    const eligible = this.requests.filter((request) => this.isEligible(request)).sort(byUrgency);
    // A callback above may have filed, and so shown, another one meanwhile.
    if (!this.activePopup) this.activeId = eligible[0]?.id ?? null;
  }

  private isEligible({ scope, category, canShow, canShowOnRoute }: PopupRequest): boolean {
    return (
      (!this.isBlocked || category === 'system') &&
      matchesRoute(scope, this.currentRoute) &&
      allows(canShowOnRoute, this.currentRoute) &&
      allows(canShow)
    );
  }

  private expireInTime(request: PopupRequest) {
    if (request.expiresAt === undefined || !this.requests.includes(request)) return;
    const wait = request.expiresAt - clock.now();
    if (wait <= 0) {
      this.remove(request, 'expired');
      this.scheduleNext();
      return;
    }
    const cancel = clock.after(Math.min(wait, LONGEST_TIMER), () => this.expireInTime(request));
    this.expiryTimers.set(request.id, cancel);
  }

  private remove(request: PopupRequest | undefined, reason: RemovalReason) {
    if (!request || !this.requests.includes(request)) return;
    this.take(request);
    if (reason !== 'cancelled') callBack(request.onDismiss, reason);
  }

  /** Out of the queue, without a word to anybody. */
  private take(request: PopupRequest) {
    this.expiryTimers.get(request.id)?.();
    this.expiryTimers.delete(request.id);
    this.requests = this.requests.filter((queued) => queued !== request);
    if (this.activeId === request.id) this.activeId = null;
  }
}

/** A callback that fails, or came as JSON, must not keep the next pop-up from showing. */
function callBack<Args extends unknown[]>(
  callback: ((...args: Args) => void) | undefined,
  ...args: Args
) {
  if (typeof callback !== 'function') return;
  try {
    callback(...args);
  } catch (error) {
    crashReporter.captureException(error);
  }
}

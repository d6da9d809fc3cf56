import { clock } from '#/core/time/clock';

export type CrashLevel = 'info' | 'warning' | 'error';

export type CrashMessage = {
  level?: CrashLevel;
  tags?: Record<string, string>;
  contexts?: Record<string, Record<string, unknown>>;
  /** Reports with equal fingerprints are one issue. */
  fingerprint?: string[];
};

export type Breadcrumb = {
  category: string;
  message: string;
  level?: CrashLevel;
  data?: Record<string, unknown>;
  /** In seconds, of one that had to wait. */
  timestamp?: number;
};

/** Neither names nor numbers: reports leave the service. */
export type CrashUser = { id: string; device_id: string };

/** The service behind it: one library on phones, another in browsers, a list in tests. */
export interface Reporter {
  captureMessage(text: string, message: CrashMessage): void;
  captureException(error: unknown): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  setTag(name: string, value: string): void;
  setContext(name: string, context: Record<string, unknown> | null): void;
  setUser(user: CrashUser | null): void;
}

let reporter: Partial<Reporter> | null = null;

const tags = new Map<string, string>();
const contexts = new Map<string, Record<string, unknown> | null>();
let user: CrashUser | null = null;

/** The newest breadcrumbs that nobody could take yet: in browsers the library comes long after the launch. */
const trail: Breadcrumb[] = [];
const LONGEST_TRAIL = 100;

/** A report that fails must never disturb what it reports on. */
function tell(run: (reporter: Partial<Reporter>) => void) {
  if (!reporter) return;
  try {
    run(reporter);
  } catch {}
}

/**
 * Reports to whoever watches over the app. Until a reporter is attached (on Android after the privacy
 * consent) messages are dropped; who and where the app is, and how it came there, is handed over then.
 */
export const crashReporter = {
  get isAttached() {
    return reporter !== null;
  },
  attach(next: Partial<Reporter> | null) {
    reporter = next;
    tell((to) => {
      for (const [name, value] of tags) to.setTag?.(name, value);
      for (const [name, context] of contexts) to.setContext?.(name, context);
      to.setUser?.(user);
      if (to.addBreadcrumb) for (const breadcrumb of trail.splice(0)) to.addBreadcrumb(breadcrumb);
    });
  },
  captureMessage: (text: string, message: CrashMessage = {}) =>
    tell((to) => to.captureMessage?.(text, message)),
  captureException: (error: unknown) => tell((to) => to.captureException?.(error)),
  addBreadcrumb(breadcrumb: Breadcrumb) {
    if (reporter?.addBreadcrumb) return tell((to) => to.addBreadcrumb?.(breadcrumb));
    trail.push({ ...breadcrumb, timestamp: clock.now() / 1000 });
    if (trail.length > LONGEST_TRAIL) trail.shift();
  },
  setTag(name: string, value: string) {
    tags.set(name, value);
    tell((to) => to.setTag?.(name, value));
  },
  setContext(name: string, context: Record<string, unknown> | null) {
    contexts.set(name, context);
    tell((to) => to.setContext?.(name, context));
  },
  setUser(next: CrashUser | null) {
    user = next;
    tell((to) => to.setUser?.(next));
  },
};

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

/** A report that fails must never disturb what it reports on. */
function tell(run: (reporter: Partial<Reporter>) => void) {
  if (!reporter) return;
  try {
    run(reporter);
  } catch {}
}

/**
 * Reports to whoever watches over the app. Until a reporter is attached (on Android after the privacy
 * consent) messages and breadcrumbs are dropped; who and where the app is, is handed over then.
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
    });
  },
  captureMessage: (text: string, message: CrashMessage = {}) =>
    tell((to) => to.captureMessage?.(text, message)),
  captureException: (error: unknown) => tell((to) => to.captureException?.(error)),
  addBreadcrumb: (breadcrumb: Breadcrumb) => tell((to) => to.addBreadcrumb?.(breadcrumb)),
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

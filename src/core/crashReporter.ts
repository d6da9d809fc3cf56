export type CrashMessage = {
  level?: 'info' | 'warning' | 'error';
  tags?: Record<string, string>;
  contexts?: Record<string, Record<string, unknown>>;
};

type Reporter = { captureMessage(text: string, message: CrashMessage): void };

let reporter: Reporter | null = null;

/** Reports to whoever watches over the app. Silent until one is attached, on Android after consent. */
export const crashReporter = {
  attach(next: Reporter | null) {
    reporter = next;
  },
  captureMessage(text: string, message: CrashMessage = {}) {
    reporter?.captureMessage(text, message);
  },
};

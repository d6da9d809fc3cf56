import type { ToastEvent } from '#/core/toast/toast';

/** The "eventEmitter" event: changes that screens far apart react to. */
type AppEvent = { type: string; payload?: unknown };

/** Event names and what they carry. Whoever raises a further event adds it by declaration merging. */
export interface AppEvents {
  toast: ToastEvent;
  eventEmitter: AppEvent;
}

type Listener = (payload: never) => void;

const listeners = new Map<keyof AppEvents, Set<Listener>>();

/** App-wide events. `emit` reaches every listener before it returns. */
export const events = {
  on<Name extends keyof AppEvents>(name: Name, listener: (payload: AppEvents[Name]) => void) {
    const group = listeners.get(name) ?? new Set();
    listeners.set(name, group.add(listener));
    return () => {
      group.delete(listener);
    };
  },
  emit<Name extends keyof AppEvents>(
    name: Name,
    ...[payload]: AppEvents[Name] extends undefined ? [] : [AppEvents[Name]]
  ) {
    for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
  },
};

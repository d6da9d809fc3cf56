import type { Call } from '../family.ts';

/** As `perUser`, for guests too: their device stands for them. */
export function perReader<T>(start: () => T): (call: Call) => T {
  const kept = new Map<string, T>();
  return ({ user, headers }) => {
    const name = user?.info.token ?? headers.get('deviceId') ?? '';
    const state = kept.get(name) ?? start();
    kept.set(name, state);
    return state;
  };
}

import { isObservable } from 'mobx';

type Worklet = { __closure: unknown[]; __initData: { code: string; location: string } };

/** Worklets of the libraries, for which Jest gets plain functions. */
const STAND_INS = ['scheduleOnRN', 'scrollTo', 'cancelAnimation'];

const isWorklet = (value: unknown): value is Worklet =>
  typeof value === 'function' && '__initData' in value;

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

function faultsIn(value: unknown, name: string): string[] {
  if (isWorklet(value)) {
    const { code, location } = value.__initData;
    if (location.includes('node_modules')) return [];
    const names = /\[([^[]*)\]=this\.__closure/.exec(code)?.[1]?.split(',') ?? [];
    return names.flatMap((inner, at) => {
      const taken = value.__closure[at];
      // Any function may be handed to `scheduleOnRN`, but only a worklet be called.
      const isCalled = new RegExp(`[^.\\w]${inner}\\(`).test(code) && !STAND_INS.includes(inner);
      return isCalled && typeof taken === 'function' && !isWorklet(taken)
        ? [`${name} calls ${inner}, which is no worklet`]
        : faultsIn(taken, `${name} > ${inner}`);
    });
  }
  if (!isRecord(value) || '_isReanimatedSharedValue' in value) return [];
  const isPlain = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  if (!isPlain || isObservable(value) || 'current' in value) return [`${name} can't be copied`];
  return Object.values(value).flatMap((part) => faultsIn(part, name));
}

const HOOKS =
  /^use(Animated(Style|Props|Reaction|ScrollHandler)|(Shared|Derived)Value|\w+Gesture)$/;

/**
 * The library, with hooks that complain of what a phone's display thread can't take: there a worklet has only
 * copies of what it names. Browsers and Jest run it beside everything else, where all of that works.
 */
export function watchWorklets(library: Record<string, unknown>) {
  return new Proxy(library, {
    get(_, name: string) {
      const hook = library[name];
      if (typeof hook !== 'function' || !HOOKS.test(name)) return hook;
      return (...given: unknown[]) => {
        for (const fault of faultsIn(given, name)) console.error(fault);
        return hook(...given);
      };
    },
  });
}

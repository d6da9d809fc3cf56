import { useEffect, useId, useLayoutEffect, useState } from 'react';
import { setGlobalModalLock } from '#/core/state/modalLocks';

type Options = {
  /** False for what the pop-up scheduler itself shows: it would close it again. */
  blockScheduler?: boolean;
  /** For layers of which several can be up: each instance gets a lock of its own, "name-3". */
  numbered?: boolean;
};

const holders = new Map<string, Set<string>>();
const instances = new Map<string, number>();

function nextNumber(name: string) {
  const number = (instances.get(name) ?? 0) + 1;
  instances.set(name, number);
  return number;
}

/** Holds the global lock `name` while `held`. It is free again when its last holder has let go. */
export function useModalLock(
  name: string,
  held: boolean,
  { blockScheduler, numbered = false }: Options = {},
) {
  const holder = useId();
  const [number] = useState(() => (numbered ? nextNumber(name) : null));
  const lock = number === null ? name : `${name}-${number}`;

  useLayoutEffect(() => {
    if (!held) return;
    holders.set(lock, (holders.get(lock) ?? new Set()).add(holder));
    setGlobalModalLock(lock, true, { blockScheduler });
  }, [lock, held, holder, blockScheduler]);

  // Let go in a later step than others take: between two layers that follow each other no pop-up fits in.
  useEffect(() => {
    if (!held) return;
    return () => {
      const left = holders.get(lock);
      left?.delete(holder);
      if (!left?.size) setGlobalModalLock(lock, false);
    };
  }, [lock, held, holder]);
}

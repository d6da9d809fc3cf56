import { useEffect, useState } from 'react';
import { useUserStore } from '#/core/state/useStores';
import { IndexV2Store } from './IndexV2Store';

/**
 * A store for the life of the screen. Options that change later are not followed. The filters of one student
 * don't reach the next; a guest who logs in keeps them.
 */
export function useIndexStore(options: ConstructorParameters<typeof IndexV2Store>[0]) {
  const student = useUserStore().info?.id_guest;
  const [{ store, owner }, setOpen] = useState(() => ({
    store: new IndexV2Store(options),
    owner: student,
  }));
  if (owner !== student) {
    setOpen({ store: owner === undefined ? store : new IndexV2Store(options), owner: student });
  }
  useEffect(() => store.init(), [store]);
  return store;
}

import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { IndexV2Store } from './IndexV2Store';

/** A store for the life of the screen. Options that change later are not followed. */
export function useIndexStore(options: ConstructorParameters<typeof IndexV2Store>[0]) {
  const [store] = useState(() => new IndexV2Store(options));
  useEffect(() => store.init(), [store]);
  useFocusEffect(store.retryTables);
  return store;
}

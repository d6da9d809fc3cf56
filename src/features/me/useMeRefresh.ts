import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { events } from '#/core/events';
import { stores } from '#/core/stores';
import { useUserStore } from '#/core/useStores';

/** Loads what the page shows anew: at every visit, after a login or logout, and when somebody asks for it. */
export function useMeRefresh(loadSchools: () => Promise<void>) {
  const { info } = useUserStore();
  const [isRefreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    const { appStore, userStore } = stores;
    // What fails keeps its last data.
    await Promise.allSettled([
      userStore.info && userStore.init(),
      loadSchools(),
      appStore.getMenu(true),
    ]);
  };
  const pull = async () => {
    setRefreshing(true);
    await refresh();
    setRefreshing(false);
  };

  const refreshNow = useEffectEvent(() => void refresh());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another token is another student
  useFocusEffect(useCallback(() => refreshNow(), [info?.token]));
  useEffect(() => events.on('RefreshMe', () => refreshNow()), []);

  return { isRefreshing, pull };
}

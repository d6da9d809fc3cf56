import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';

/** Loads what the page shows anew: at every visit, after a login or logout, and when somebody asks for it. */
export function useMeRefresh(getChooseFollowList: () => Promise<void>) {
  const { info } = useUserStore();
  const [isRefreshing, setRefreshing] = useState(false);

  const refreshMeData = async (showsSpinner = false) => {
    const { appStore, userStore } = stores;
    if (showsSpinner) setRefreshing(true);
    // None of them rejects: what fails keeps its last data.
    await Promise.all([
      userStore.info && userStore.init(),
      getChooseFollowList(),
      appStore.getMenu(true),
    ]);
    if (showsSpinner) setRefreshing(false);
  };

  const refreshNow = useEffectEvent(() => void refreshMeData());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another token is another student
  useFocusEffect(useCallback(() => refreshNow(), [info?.token]));
  useEffect(() => events.on('RefreshMe', () => refreshNow()), []);

  return { isRefreshing, refreshMeData };
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { queryClient } from '#/core/cache/queryClient';
import { stores } from '#/core/state/stores';
import { handbookShelfQueryKey } from '../queries';

function refreshShelf() {
  const userId = stores.userStore.info?.id_guest;
  if (userId === undefined) return;
  void queryClient.invalidateQueries({
    queryKey: handbookShelfQueryKey(userId),
    refetchType: 'all',
  });
}

/** The shelf learns of the new place when the student turns away from the book, or another one logs in. */
export function useShelfRefresh(userId?: number) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the student's change is all that counts
  useFocusEffect(useCallback(() => refreshShelf, [userId]));
}

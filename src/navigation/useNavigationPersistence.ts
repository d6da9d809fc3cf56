import { findFocusedRoute, type InitialState, type NavigationState } from '@react-navigation/core';
import { useCallback, useEffect, useRef, useState } from 'react';
import { stores } from '#/core/state/stores';
import { isRecord } from '#/core/values/isRecord';

export const NAVIGATION_PERSISTENCE_KEY = 'NAVIGATION_STATE';

/** Without what the navigator can't read: it would end every start on the crash page. */
function readState(value: unknown): InitialState | undefined {
  if (!isRecord(value) || !Array.isArray(value.routes)) return undefined;
  const { index, routes } = value;
  return {
    ...(typeof index === 'number' && { index }),
    routes: routes.filter(isRecord).map(({ name, params, state }) => ({
      name: String(name),
      ...(isRecord(params) && { params }),
      state: readState(state),
    })),
  };
}

/** Opening a screen is a visit; going back, replacing a screen and switching tabs are none. */
function isVisit(next: NavigationState, previous?: NavigationState): boolean {
  if (!previous) return true;
  const isDeeper = next.index > previous.index || next.routes.length > previous.routes.length;
  return isDeeper && findFocusedRoute(next)?.key !== findFocusedRoute(previous)?.key;
}

/** The stored screens of an earlier start, if any, and the count of visits. */
export function useNavigationPersistence(
  storage: { load(key: string): Promise<unknown> },
  key: string,
) {
  const [initialNavigationState, setInitialNavigationState] = useState<InitialState>();
  const previous = useRef<NavigationState>(undefined);

  const restoreState = useCallback(async () => {
    setInitialNavigationState(readState(await storage.load(key)));
  }, [storage, key]);

  useEffect(() => {
    restoreState();
  }, [restoreState]);

  const onNavigationStateChange = useCallback((state?: NavigationState) => {
    if (!state) return;
    if (isVisit(state, previous.current)) stores.userStore.updateVisitCount();
    previous.current = state;
  }, []);

  return { initialNavigationState, onNavigationStateChange, restoreState };
}

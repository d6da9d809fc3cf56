import { useFocusEffect, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef } from 'react';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useAppStore, useHomeStore, useUserStore } from '#/core/state/useStores';
import { askForHomePopup } from './askForHomePopup';

/** Asks for one pop-up each time the recommendations come into view. The scheduler shows it in its turn. */
export const HomePopupCoordinator = observer(function HomePopupCoordinator() {
  const { initialized, popup } = useAppStore();
  const isShown = useHomeStore().selectId === 0;
  const token = useUserStore().info?.token;
  const { enabled } = stores.wenjuanPopupStore;
  const { key: routeKey } = useRoute();
  const views = useRef({ isHandled: false, count: 0, hasFirst: false });

  useEffect(
    () =>
      events.on('debugAbTestChanged', () => {
        views.current.isHandled = false;
        views.current.hasFirst = false;
      }),
    [],
  );
  // A view ends when the student leaves, and not with any of the values below.
  useFocusEffect(
    useCallback(
      () => () => {
        views.current.isHandled = false;
      },
      [],
    ),
  );
  useEffect(() => {
    if (!isShown) views.current.isHandled = false;
  }, [isShown]);

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: any of them makes the open request worthless
    useCallback(() => {
      const view = views.current;
      if (initialized !== 'complete' || !isShown || view.isHandled) return;
      const isFirst = !view.hasFirst;
      view.isHandled = true;
      view.hasFirst = true;
      view.count += 1;
      return askForHomePopup({ isFirst, routeKey, key: `${routeKey}:${view.count}` });
    }, [initialized, popup, isShown, routeKey, token, enabled]),
  );
  return null;
});

import { createNavigationContainerRef } from '@react-navigation/native';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { setPreviousPageSource } from '#/api/analytics';
import { QUERY_CACHE_MAX_AGE, queryClient, queryPersister } from '#/core/cache/queryClient';
import { getActiveRoute } from '#/core/state/activeRoute';
import { GlobalProvider } from '#/core/state/GlobalProvider';
import { stores } from '#/core/state/stores';
import { useAppStore } from '#/core/state/useStores';
import { jsonStorage } from '#/core/storage/jsonStorage';
import { recordAppRootTouch, recordTouchDiagnosticsNavigationState } from '#/core/touchDiagnostics';
import { getPreviousPageInfo } from '#/navigation/pageIds';
import { RootNavigation, setRootNavigation } from '#/navigation/RootNavigation';
import { useBackButtonHandler } from '#/navigation/useBackButtonHandler';
import {
  NAVIGATION_PERSISTENCE_KEY,
  useNavigationPersistence,
} from '#/navigation/useNavigationPersistence';
import { GlobalModalHost } from '#/popups/GlobalModalHost';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { forgetLayers } from '#/ui/layers/shownLayers';
import { LoadingPage } from '#/ui/loading/LoadingPage';
import { colors } from '#/ui/theme';
import { ToastHost } from '#/ui/toast/ToastHost';
import { GuideView } from '../consent/GuideView';
import { DevTools } from '../devTools/DevTools';
import { crashTracing } from '../launch/crashTracing';
import { StartUp } from '../launch/StartUp';
import { closePageLayers } from '../layers/transientLayers';
import { AboveSystemButtons } from './AboveSystemButtons';
import { CoverLogo } from './CoverLogo';
import { CrashBoundary } from './CrashBoundary';
import { canExit } from './canExit';
import { RootNavigator } from './RootNavigator';
import { watchUser } from './watchUser';

const navigationRef = createNavigationContainerRef();
setRootNavigation(navigationRef);
setPreviousPageSource(getPreviousPageInfo);

/** After a crash the app begins at its tabs: the stored screens, or a browser's address, still name what failed. */
const TABS = { routes: [{ name: 'tab' }] };

/** Touches anywhere, for the diagnostics; never claimed. */
const noteTouch = () => {
  recordAppRootTouch();
  return false;
};

/** Pop-ups and diagnostics follow the screen on show. */
function followRoute() {
  const state = RootNavigation.getRootState();
  const route = getActiveRoute(state);
  if (route?.key !== stores.popupSchedulerStore.currentRoute?.key) closePageLayers(stores.appStore);
  stores.popupSchedulerStore.syncRoute(route?.key ? { ...route, key: route.key } : null);
  recordTouchDiagnosticsNavigationState(state);
}

const Root = observer(function Root() {
  const appStore = useAppStore();
  const [startUp] = useState(() => new StartUp());
  const [generation, setGeneration] = useState(0);
  const { initialNavigationState, onNavigationStateChange } = useNavigationPersistence(
    jsonStorage,
    NAVIGATION_PERSISTENCE_KEY,
  );
  useBackButtonHandler(navigationRef, canExit);
  useEffect(() => startUp.start(), [startUp]);
  useEffect(watchUser, []);

  /** What lay over the screens may have been what failed, and would fail again. */
  const beginAnew = () => {
    appStore.closeTransientGlobalModals();
    forgetLayers();
    setGeneration(generation + 1);
  };

  return (
    <CrashBoundary onReset={beginAnew}>
      <PersistQueryClientProvider
        client={queryClient}
        persistOptions={{
          persister: queryPersister,
          maxAge: QUERY_CACHE_MAX_AGE,
          // A stored copy with another one is dropped. It changes with what the entries hold: other records
          // under the same keys would read as nothing there, and nobody would ask the server.
          buster: 'whole answers',
        }}
      >
        <GlobalProvider>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <GestureHandlerRootView style={styles.fill}>
              <View style={styles.fill} onStartShouldSetResponderCapture={noteTouch}>
                <AboveSystemButtons>
                  {startUp.phase === 'loading' && <LoadingPage />}
                  {startUp.phase === 'consent' && (
                    <>
                      <GuideView />
                      <OverlayHost />
                    </>
                  )}
                  {startUp.phase === 'running' && (
                    <RootNavigator
                      key={generation}
                      ref={navigationRef}
                      initialState={generation > 0 ? TABS : initialNavigationState}
                      onStateChange={(state) => {
                        onNavigationStateChange(state);
                        followRoute();
                      }}
                      onReady={() => {
                        crashTracing.watchNavigation(navigationRef);
                        followRoute();
                      }}
                    >
                      <GlobalModalHost key={appStore.globalModalHostKey} />
                      <OverlayHost />
                      <CoverLogo />
                    </RootNavigator>
                  )}
                  <ToastHost />
                </AboveSystemButtons>
              </View>
            </GestureHandlerRootView>
          </SafeAreaProvider>
        </GlobalProvider>
        <DevTools navigation={navigationRef} />
      </PersistQueryClientProvider>
    </CrashBoundary>
  );
});

export const App = crashTracing.watchRoot(Root);

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: colors.white },
});

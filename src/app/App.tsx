import { NavigationContainer } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { GlobalProvider } from '#/core/GlobalProvider';
import { useAppStore } from '#/core/useStores';
import { ToastHost } from '#/ui/toast/ToastHost';
import { browserLinking } from './browserLinking';
import { GuideView } from './GuideView';
import { RootNavigator } from './RootNavigator';

/** The root: nothing but the consent view shows until an Android student has agreed. */
export const App = observer(function App() {
  const appStore = useAppStore();
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    appStore.init().finally(() => setReady(true));
  }, [appStore]);

  return (
    <GlobalProvider>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <GestureHandlerRootView style={styles.root}>
          {isReady && !appStore.isAgreement && <GuideView />}
          {isReady && appStore.isAgreement && (
            <NavigationContainer linking={browserLinking}>
              <RootNavigator />
            </NavigationContainer>
          )}
          <ToastHost />
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </GlobalProvider>
  );
});

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: 'white' },
});
